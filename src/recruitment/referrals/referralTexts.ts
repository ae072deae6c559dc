import { viewStyle } from '../../look/viewStyle';
import { yuanOf } from '../../services/values/money';
import type { AuntInviteRecord } from './records';

const { font, colours } = viewStyle;

const states = [
  { text: '待审核', color: font.color.orange },
  { text: '审核通过', color: font.color.green },
  { text: '审核失败', color: colours.alarm },
];

export const stateOf = ({ inviteState }: Pick<AuntInviteRecord, 'inviteState'>) =>
  states[Number(inviteState ?? NaN)];

/** A single reward; nothing without one. */
export const rewardText = (fen?: number | null): string => (Number(fen) ? `${yuanOf(fen)}元` : '');

export const isPaid = ({ rewardState }: Partial<AuntInviteRecord>) =>
  Number(rewardState ?? 0) === 1;

/** How far the reward has come, in words. A refused referral earns none. */
export function rewardStage(referral: AuntInviteRecord) {
  switch (Number(referral.inviteState ?? NaN)) {
    case 0:
      return { text: '转介绍奖励：', color: font.color.c999 };
    case 1:
      return isPaid(referral)
        ? { text: '已发奖励：', color: font.color.green }
        : { text: '待发奖励：', color: colours.rewardPending };
    default:
      return undefined;
  }
}

export const sourceText = (addSource?: number | null): string =>
  ['直接招聘', '培训招生', '阿姨转介绍', '按单找人'][Number(addSource) - 1] ?? '';
