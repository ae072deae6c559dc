import { joined } from '../../../services/values/joined';
import { yuanOf } from '../../../services/values/money';
import { timeTool } from '../../../services/publicTool/timeTool';
import type { StudentFollowRecord } from '../records';

/** What a row says of a student besides her name. */
export const studentTexts = (student: StudentFollowRecord) => {
  const { source, courseName, followContent, courseOrderList } = student;
  const { followTime, optUserName, nextFollowTime } = student;
  const orders = courseOrderList ?? [];
  return {
    interest: joined([source, courseName], ' | '),
    follow:
      `跟进：浏览 【${followContent ?? ''}】` +
      joined(
        orders.map(
          ({ courseName: name, orderAmount }) => `${name ?? ''}(¥${yuanOf(orderAmount, 2)})`,
        ),
        ',',
      ),
    updated: followTime
      ? `${timeTool.YYYY_MM_DD_HH_mm(followTime)} ${optUserName ?? ''}更新`
      : undefined,
    next: timeTool.epoch(nextFollowTime)
      ? `下次跟进：${timeTool.shortTime(nextFollowTime, 'MM-DD HH:mm')}`
      : undefined,
  };
};
