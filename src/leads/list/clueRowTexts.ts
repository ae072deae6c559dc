/*
 * Turns a lead record into the short texts of its list row: tag, demand, last follow-up, contract
 * and next follow-up. Each function works on the record it is handed and keeps nothing between
 * calls; the tag also reads the clock, so it can change with time though the lead does not. A part
 * without data comes back as an empty text or undefined.
 */
import { noteLines, productNames } from '../../shared/lead/clueTexts';
import { viewStyle } from '../../look/viewStyle';
import { joined } from '../../services/values/joined';
import { timeTool } from '../../services/publicTool/timeTool';
import { getClueStateColorAndText } from '../../shared/lead/clueState';
import type { ClueInfo } from '../../shared/lead/records';
import { POOL, SIGNED } from './clueBoxes';

const DAY = 86_400_000;
const MINUTES = 'YYYY-MM-DD HH:mm';

/** Days after which a lead counts as left alone. */
const RECENT = 3;

/** The tag of a lead's row, by the box in which it stands; outside of the boxes by its state alone. */
export function tagOf(lead: ClueInfo, box?: number) {
  const { text, color } = getClueStateColorAndText(lead.state);
  if (box === undefined) return { text, color };
  // A signed lead shows its contract label, empty when it has none; the follow-up age plays no
  // part here.
  if (box === SIGNED) return { text: lead.contractLabel ?? '', color };
  const followedAt = timeTool.epoch(lead.lastFollow?.addTime);
  // Whole days, rounded down: 3 days and 20 hours give 3 and still read 近期跟进, while a full 4 days
  // give 4天未跟进. Without a follow-up time this number is not used, as the state's text is shown
  // instead.
  const days = Math.floor((Date.now() - followedAt) / DAY);
  const followed = days <= RECENT ? '近期跟进' : `${days}天未跟进`;
  return {
    text: followedAt ? followed : text,
    color: box === POOL ? viewStyle.colours.alarm : color,
  };
}

/** "微网站 | 月嫂 保洁" */
export const demandLine = (clue: Partial<ClueInfo>): string =>
  joined([clue.source, productNames(clue)], ' | ');

/** What was said last, and when by whom. */
export function followLines({ lastFollow }: ClueInfo): { what: string; when: string } | undefined {
  if (!lastFollow) return undefined;
  const { content, picUrlList, addTime, addUserName } = lastFollow;
  const time = timeTool.format(addTime, MINUTES);
  // A follow-up with pictures is worded as a change of the lead's data, and its content is left
  // out.
  if (picUrlList?.length) {
    return {
      what: '跟进:更改了线索资料',
      when: joined([time, addUserName && `${addUserName}更新`]),
    };
  }
  return {
    what: `跟进:${noteLines(content).join('')}`,
    when: `${time || '--'} ${addUserName ?? ''}更新`,
  };
}

export function contractLine({ contractVo }: ClueInfo): string {
  const { effectTime, expireTime, productName } = contractVo ?? {};
  // Both ends must be known, since a period with one end open is not shown at all.
  if (!timeTool.epoch(effectTime) || !timeTool.epoch(expireTime)) return '';
  const period = `${timeTool.YYYY_MM_DD(effectTime)} 至 ${timeTool.YYYY_MM_DD(expireTime)}`;
  return `最新合同: ${period}${productName ? `(${productName})` : ''}`;
}

export const nextFollowLine = ({ lastFollow }: ClueInfo): string =>
  timeTool.epoch(lastFollow?.nextFollowTime)
    ? `下次跟进：${timeTool.friendConvertTime(lastFollow?.nextFollowTime, MINUTES)}`
    : '';
