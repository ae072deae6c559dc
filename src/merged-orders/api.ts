/*
 * Puts the questions and changes about merged orders, alliances and their members to the backend:
 * `ask` reads, `change` and `set` write. The order lists share `queryOrders`, which brings
 * differently shaped answers into one page of rows with a count. A lone order or alliance passes
 * through `given`, whereas the summary, the publisher and the alliance's counts may reach the
 * caller as null. Nothing is kept here between calls.
 */
import { appConfig } from '../config/appConfig';
import { myToken } from '../services/login/session';
import { given } from '../services/request/envelope';
import type { Page, PageQuery } from '../services/request/page';
import { ask, change, set } from '../services/request/request';
import type { Id, Sent } from '../services/request/sent';
import type {
  ChosenResume,
  HeDanPosition,
  MergedOrder,
  MergedOrderForm,
  MyHeDanSummary,
  OfferedResume,
  PublisherInfo,
  ResumeRecommendRecord,
  UnionCounts,
  UnionEntry,
  UnionMemberRecord,
  UnionRecord,
} from './records';

export interface HeDanListQuery extends Partial<HeDanPosition>, PageQuery {
  /** The value of the chosen order of rows. */
  sortType?: string;
  /** 0 the hall, 1 alliances */
  channelType?: 0 | 1;
  /** 1 open, 0 closed */
  orderState?: 0 | 1;
  city?: string;
  orderType?: number;
  unionId?: Id;
  noChannel?: boolean;
  focus?: boolean;
  publishUserId?: Id;
}

/**
 * The modes are keys of `orderLists`. The number 0 works beside the texts because JavaScript turns
 * object keys into texts.
 */
export type HeDanListMode = 0 | '1' | '2-1' | '2-2' | '3' | '5';

/**
 * '2-1' and '2-2' share one path, so only the query can tell the backend which of the two is
 * wanted. The `Record` type makes a new mode without a path fail to compile.
 */
const orderLists: Record<HeDanListMode, string> = {
  0: '/b/collaorder/queryPageList',
  '1': '/b/collaorder/queryPageListDefine',
  '2-1': '/b/collaorder/queryMyOrderList',
  '2-2': '/b/collaorder/queryMyOrderList',
  '3': '/b/collaorder/queryOtherOrderList',
  '5': 'b/collaorder/queryPageListForUnionDetail',
};

/** One page of orders. Lists about one person's orders name their rows otherwise. */
export async function queryOrders(
  mode: HeDanListMode,
  query: HeDanListQuery,
): Promise<Page<MergedOrder>> {
  const answer = await ask<(Page<MergedOrder> & { orderList?: MergedOrder[] | null }) | null>(
    orderLists[mode],
    query,
  );
  // `orderList` counts only where `dataList` is null or absent; an empty `dataList` is taken as it
  // is.
  const rows = answer?.dataList ?? answer?.orderList ?? [];
  // The user's own come all at once.
  const isOwnList = mode === '2-1' || mode === '2-2';
  // The count is the number of rows at hand, whatever total the answer names, so a list reading on
  // by the count finds nothing further to ask for.
  if (isOwnList) return { dataList: rows, totalCount: rows.length };
  // Where nobody counts them, a page that is not full is the last.
  const { pageNum, pageSize = 10 } = query;
  // Only a `dataList` with rows in it can prove the end; an empty page or rows from `orderList`
  // leave the count open.
  const isLast = !!answer?.dataList?.length && rows.length < pageSize;
  // Pages count from 0: page 2 with 4 rows of 10 gives 2 * 10 + 4 = 24. A full page gives
  // undefined, since more may follow.
  const counted = isLast ? pageNum * pageSize + rows.length : undefined;
  // `||` and not `??`, so that a total of 0 also gives way to the count worked out here.
  return { dataList: rows, totalCount: answer?.totalCount || counted };
}

/**
 * Asks the same path as the user's own lists, but without a page, and reads the answer as a
 * summary instead of rows.
 */
export const querySummary = (query: Omit<HeDanListQuery, 'pageNum' | 'pageSize'>) =>
  ask<MyHeDanSummary | null>('/b/collaorder/queryMyOrderList', query);

/** The latest recommendations between companies. */
export const queryRecommendations = () =>
  ask<Page<ResumeRecommendRecord>>('/b/collaorder/queryResumeRecommendRecordPageList', {
    pageNum: 0,
    pageSize: 200,
  });

export const queryOrder = async (id: Id, position: HeDanPosition) =>
  given(
    await ask<MergedOrder | null>('/b/collaorder/query', {
      id,
      ...position,
      token: myToken(),
    }),
  );

export const publishOrder = (order: MergedOrderForm) => change('/b/collaorder/add', order);

export const updateOrder = (order: MergedOrderForm) => set('/b/collaorder/update', order);

/** The reason is told only when the order is closed. */
export const changeOrderState = (change: { id: Id; orderState: 0 | 1; closeReason?: string }) =>
  set('/b/collaorder/updateState', change);

export const deleteOrder = (id: Id) => set('/b/collaorder/delete', { id });

export const followOrder = (id: Id) => set('/b/collaorder/focus', { id });

export const unfollowOrder = (id: Id) => set('/b/collaorder/cancelFocus', { id });

export const recommendResumes = (orderId: Id, resumeList: ChosenResume[]) =>
  change('/b/collaorder/recommendResume', { orderId, resumeList });

export const queryOfferedResumes = (query: {
  pageNum: number;
  pageSize: number;
  nameLike: string;
  orderId: Id;
}) => ask<Page<OfferedResume>>('/b/collaorder/queryResumePageList', query);

export const reportOrder = (report: { orderId: Id; reportType?: Id; reportDesc?: string }) =>
  change('/b/collaorder/report', report);

export const queryPublisher = (id: Id) =>
  ask<PublisherInfo | null>('/b/employee/queryUseSystemDate', { id });

/** Address of the picture with the code that opens the order in the mini program. */
export async function queryOrderCode(scene: string): Promise<string> {
  const answer = await ask<Sent<{ miniUrl: string }> | null>(
    '/b/wechatminiwxa/getCollaborateWxaCode',
    {
      appId: appConfig.heDanAppId,
      auto_color: false,
      is_hyaline: true,
      page: 'pages/hall/hedanDetail/hedanDetail',
      scene,
      width: 150,
    },
  );
  return given(answer?.miniUrl);
}

/** The alliances that the user has founded or joined. */
export const queryUnions = async () =>
  (await ask<UnionEntry[] | null>('/b/collaorderunion/queryUnionAll', {})) ?? [];

export const addUnion = (union: { unionName: string; headImgUrl: string; convention: string }) =>
  change('/b/collaorderunion/add', union);

/**
 * The position goes nested under `locations` here, whereas `queryOrder` spreads its fields into
 * the body.
 */
export const queryUnion = async (id: Id, isOwn?: boolean, locations?: HeDanPosition) =>
  given(
    await ask<UnionRecord | null>('/b/collaorderunion/queryDetail', {
      id,
      isOwn,
      locations,
    }),
  );

export const updateUnion = (union: UnionRecord) => set('/b/collaorderunion/update', union);

export const queryUnionCounts = (unionId: Id) =>
  ask<UnionCounts | null>('/b/collaorder/queryAmount', { unionId });

/** An alliance has no more members than one page. */
export const MOST_MEMBERS = 15;

/**
 * Reads the first page alone, which is enough as long as no alliance outgrows `MOST_MEMBERS`; the
 * page size follows that constant. A missing answer or list gives an empty array.
 */
export const queryUnionMembers = async (unionId: Id) =>
  (
    await ask<Page<UnionMemberRecord>>('/b/collaOrderUnionMemberRel/queryPageList', {
      pageNum: 0,
      pageSize: MOST_MEMBERS,
      unionId,
    })
  )?.dataList ?? [];

/**
 * Shares its path with `leaveUnion`. The field in the body makes the difference: `id` here,
 * `unionId` there.
 */
export const removeMember = (id: Id) => set('/b/collaOrderUnionMemberRel/delete', { id });

export const leaveUnion = (unionId: Id) => set('/b/collaOrderUnionMemberRel/delete', { unionId });
