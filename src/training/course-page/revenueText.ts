import { isSame } from '../../services/values/isSame';
import { yuanOf } from '../../services/values/money';
import { salePriceOf } from '../coursePrice';
import type { CourseConfig, CourseRecord } from '../records';

/**
 * What a sale earns the company, also when a student was referred: unknown until the settings of the
 * reward are, and null where there is none.
 */
export function revenueText(course: CourseRecord, config: CourseConfig | null | undefined): string {
  const price = salePriceOf(course);
  const cost = course.costPrice ?? 0;
  const earned = price - cost;
  const reward = config?.referralRewardAmount ?? 0;
  const text = `目前本课程售价${yuanOf(price)}元，成本费用${yuanOf(cost)}元，您的收益为${config === undefined ? '--' : yuanOf(earned)}元。`;
  return isSame(config?.referralRewardFlag, 1) && reward < earned
    ? `${text}\n由于当前您已开启转介绍奖励，若转介绍成功，您的收益将变成${yuanOf(earned - reward)}元。`
    : text;
}
