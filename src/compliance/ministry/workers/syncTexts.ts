import { viewStyle } from '../../../look/viewStyle';
import { dayjs } from '../../../services/values/dates';
import { timeTool } from '../../../services/publicTool/timeTool';
import { MinistrySyncState, type ReportedAunt } from '../records';

const { font, colours } = viewStyle;

/** The states of a report, in the order of their numbers. */
export const syncStates = [
  { text: '未同步', color: font.color.main },
  { text: '同步中', color: colours.syncing },
  { text: '同步成功', color: colours.verified },
  { text: '同步失败', color: font.color.orange },
];

/** The filter that follows the states. */
export const ALL_STATES = syncStates.length;

/** A worker of whom nothing is known has not been reported. */
export const syncStateOf = ({ businessItem }: ReportedAunt): number =>
  Number(businessItem?.state) || MinistrySyncState.none;

/** While her report runs, or once it is done, a worker's résumé is not to be changed from here. */
export const isEditable = (aunt: ReportedAunt): boolean =>
  ([MinistrySyncState.none, MinistrySyncState.failed] as number[]).includes(syncStateOf(aunt));

/** Sex, age, place and jobs. */
export function factsOf({ identity, address, jobIntensionsList }: ReportedAunt): string {
  const born = timeTool.epoch(identity?.birthday);
  const age = born ? dayjs().diff(born, 'year') : 0;
  const facts = [
    Number(identity?.sex) === 1 ? '男' : '女',
    age > 0 && `${age}岁`,
    `${address?.province ?? ''}${address?.city ?? ''}`,
  ];
  const jobs = jobIntensionsList?.length ? ` | ${jobIntensionsList.join(' ')}` : '';
  return facts.filter(Boolean).join(' ') + jobs;
}
