import { isSame } from '../../services/values/isSame';
import type { SentText } from '../../services/request/sent';
import { isEmpty } from '../../services/values/checks';
import { maskIdNumber } from '../../services/values/maskPerson';
import type { RecommendedAunt } from '../../shared/merged-order/api';

/** The texts of a recommended worker's résumé. */

/** The facts above the rows. After a missing one some of the next stand without a bar before them. */
export function summaryLine({ identity, detail, workTime }: RecommendedAunt): string {
  let line = detail?.education ?? '';
  let hasLast = true;
  const add = (fact: SentText | undefined, separator: string) => {
    if (fact) line += separator + fact;
    hasLast = !!fact;
  };
  const bar = () => (hasLast ? ' | ' : '');
  add(identity?.nation, ' | ');
  if (identity?.chineseZodiac) add(identity.chineseZodiac, bar());
  else hasLast = false;
  line += ' '.repeat(5);
  add(detail?.married, '');
  add(workTime, ' | ');
  add(identity?.constellation, bar());
  return line;
}

export interface ResumeRow {
  label: string;
  value: string;
}

const withUnit = (value: SentText | undefined, unit: string) =>
  isEmpty(value) ? '' : `${value}${unit}`;

/** Only what has a value. */
const filled = (rows: [label: string, value: SentText | undefined][]): ResumeRow[] =>
  rows
    .filter(([, value]) => !isEmpty(value))
    .map(([label, value]) => ({ label, value: String(value) }));

const placeOf = ({ address }: RecommendedAunt) =>
  [address?.province, address?.city, address?.district].map((part) => part ?? '').join(' ');

const sexText = (sex?: number | null) => (isSame(sex, 1) ? '男' : isSame(sex, 2) ? '女' : '未知');

export function basicRows(aunt: RecommendedAunt): ResumeRow[] {
  const { identity, skills, detail, description } = aunt;
  const { minExpectSalary, maxExpectSalary } = skills ?? {};
  return filled([
    ['期望薪资:', minExpectSalary && [minExpectSalary, maxExpectSalary].filter(Boolean).join('-')],
    ['语言:', skills?.language?.join(',')],
    ['性别:', sexText(identity?.sex)],
    ['身份证:', maskIdNumber(identity?.idcard)],
    ['身高', withUnit(detail?.height, ' cm')],
    ['体重', withUnit(detail?.weight, ' kg')],
    ['血型', detail?.bloodType],
    ['月子个数:', withUnit(skills?.sittingMonthNum, ' 个')],
    ['自我简介:', description?.description],
    ['专业技能:', skills?.composite?.join(',')],
    ['常驻地址:', placeOf(aunt)],
    ['普通话水平:', skills?.mandarinAble],
  ]);
}

export const jobRows = ({ jobIntensionsList, skills, workTime, description }: RecommendedAunt) =>
  filled([
    ['工作类型', jobIntensionsList?.join(',')],
    ['工作经验', withUnit(skills?.workingLife, '年')],
    ['工作时间', workTime],
    ['推荐理由', description?.recommendReason],
  ]);

export const otherRows = (aunt: RecommendedAunt) => {
  const { detail } = aunt;
  return filled([
    ['现居地', placeOf(aunt)],
    ['宗教信仰', detail?.religion],
    ['签证', detail?.visa],
    ['子女年龄', withUnit(detail?.childrenAge, ' 岁')],
    ['配偶职业', detail?.spouseJob],
    ['紧急联系信息', detail?.emergencyPhone],
  ]);
};
