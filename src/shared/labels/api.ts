import type { Page, SortInfo } from '../../services/request/page';
import { ask, change, set } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import { urlRow, urlsOf } from '../../services/navigation/urlTable';

export const URLConfig_App = [
  urlRow('queryLabelList', '/b/shoplibrary/queryPageList', '查询标签列表(客户、家政员、学员跟进)'),
  urlRow('addLabel', '/b/shoplibrary/add', '添加标签(客户、家政员、学员跟进)'),
  urlRow('deleteLabel', '/b/shoplibrary/delete', '删除标签(客户、家政员、学员跟进)'),
];

const urls = urlsOf(URLConfig_App);

/** What the labels of the shop's library are for. */
export enum LabelType {
  clue = 1,
  skill = 3,
  certificate = 4,
  clueSource = 5,
  /** What money comes from and goes to workers for, and clients. */
  receivedFromAunt = 6,
  paidToAunt = 7,
  receivedFromClue = 8,
  paidToClue = 9,
  complaint = 17,
  reminder = 21,
  student = 22,
}

export interface Label {
  id: Id;
  content: string;
  color?: string | null;
  /** The shop that owns it, and may delete it. */
  shopId?: Id | null;
  /** 0 when the library must keep it. */
  deletable?: number | null;
}

export async function queryLabels(
  type: LabelType,
  query: { pageNum?: number; pageSize?: number; sortInfos?: SortInfo[] } = {},
): Promise<Label[]> {
  const answer = await ask<Page<Sent<Label>>>(urls.queryLabelList, {
    type,
    ...query,
  });
  return (answer?.dataList ?? []).filter((label): label is Label => !!label.content);
}

export const addLabel = (
  type: LabelType,
  content: string,
  fields?: Pick<Label, 'color' | 'shopId'>,
) => change<Label | null>(urls.addLabel, { type, content, ...fields });

export const deleteLabel = (type: LabelType, id: Id) =>
  set<unknown>(urls.deleteLabel, { type, id });
