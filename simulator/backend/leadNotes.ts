import type { ClueFollow } from '../../src/shared/lead/records';
import { stored, type Database } from './database';
import type { Lead } from './leads';
import { DAY, dayAt, lots, pastTime, pick, samplePicture } from './sample';

/** What the staff noted about leads. */

/** By the state that the lead was in. */
const notes: Record<number, string[]> = {
  1: [
    '拨打了电话',
    '电话未接通，晚上再联系',
    '已加微信，客户说要和家人商量',
    '发了公司介绍和价目表',
  ],
  3: [
    '沟通了需求，预算在 7000 元左右。<br>已发送三份简历，客户倾向第二位。',
    '客户觉得价格偏高，推荐了中级家政员',
    '拨打了电话',
    '约了周末到店面试，提醒带身份证',
  ],
  4: ['面试了两位阿姨，客户对第一位满意，明天答复', '面试不满意，想找年纪轻一些的'],
  5: ['签了合同，服务费已收', '回访：阿姨做饭合口味，客户满意', '客户想加一天周末，已和阿姨沟通'],
  9: ['客户不需要了', '已经用了其他家政公司', '多次联系不到客户', '无法匹配需求，价格差距大'],
};

/** The newest note; a new lead may have none yet. */
export function lastFollowOf(state: number, addTime: number, author: string, lot: () => number) {
  if (state === 1 && lot() % 3) return undefined;
  const daysOld = Math.floor((Date.now() - addTime) / DAY);
  const daysAgo = lot() % (1 + (lot() % (1 + Math.min(daysOld, state > 4 ? 300 : 40))));
  const isToContinue = state < 9 && daysAgo < 9 && lot() % 3 > 0;
  const isPicture = lot() % 12 === 0;
  return {
    content: isPicture ? '' : pick(notes[state]!, lot()),
    picUrlList: isPicture ? [samplePicture(`room-${lot() % 90}.jpg`)] : [],
    addTime: Math.max(addTime, pastTime(daysAgo, `${9 + (lot() % 9)}:${10 + (lot() % 50)}`)),
    addUserName: author,
    nextFollowTime: isToContinue ? dayAt((lot() % 8) - 1, `${9 + (lot() % 9)}:30`) : null,
  };
}

/** The newest note as the lead has it, and what led to it. */
function historyOf({ id, state, addTime, dealUserName, lastFollow }: Lead): ClueFollow[] {
  if (!lastFollow) return [];
  const lot = lots(id);
  const { picUrlList, ...newest } = lastFollow;
  const count = lot() % 16;
  const between = ((newest.addTime ?? addTime) - addTime) / (count + 1);
  const earlier = Array.from({ length: count }, (_, index) => {
    const clueState = index < count / 2 ? 3 : 1;
    return {
      id: `${id}${index + 1}`,
      content: pick(notes[clueState]!, lot()),
      picUrls: '',
      clueState,
      nextFollowTime: null,
      addUserName: dealUserName,
      addTime: Math.round(addTime + between * (count - index)),
    };
  });
  const picUrls = picUrlList?.join(',') ?? '';
  return [{ id: `${id}0`, ...newest, picUrls, clueState: state }, ...earlier];
}

const histories = stored(() => new Map<number, ClueFollow[]>());

/** The notes on a lead. They are put together when they are first asked for. */
export function followsOf(db: Database, lead: Lead): ClueFollow[] {
  if (!histories(db).has(lead.id)) histories(db).set(lead.id, historyOf(lead));
  return histories(db).get(lead.id)!;
}
