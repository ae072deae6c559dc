import { urlsOf } from '../services/navigation/urlTable';
import { appConfig } from '../config/appConfig';
import { globalValueConfig } from '../services/login/globalValueConfig';
import { settings } from '../config/settings';
import { isSame } from '../services/values/isSame';
import { queryCode } from '../services/publicTool/qrCodeTool';
import { readPicture } from '../services/pictures/readDocument';
import { given } from '../services/request/envelope';
import { sortBy, type Page, type PageQuery, type SortInfo } from '../services/request/page';
import { ask, change, set } from '../services/request/request';
import type { Id, Sent } from '../services/request/sent';
import type {
  ClueFollow,
  ClueInfo,
  ClueInterview,
  ClueInterviewShare,
  ExtendParam,
  ServiceProduct,
} from '../shared/lead/records';
import type { ContractRecord } from '../shared/contract/records';
import { URLConfig_ClueManage, type ClueFilters } from '../shared/lead/api';

const urls = urlsOf(URLConfig_ClueManage);

/* Lists and counts */

export type ClueCounts = Sent<{
  unContactNum: number;
  followingNum: number;
  signedNum: number;
  cancelNum: number;
}>;

export const countClues = (query: ClueFilters & { sortInfos?: SortInfo[] }) =>
  ask<ClueCounts | null>('/b/clue/countStatistics', { ...query, groupField: 'state' });

/** How many leads each quick filter of a state would find. */
export type FollowCounts = Sent<{
  totalNum: number;
  unFollowNum: number;
  followNum: number;
  assignNum: number;
  todayContractNum: number;
  currentWeekNum: number;
  preWeekNum: number;
  currentMonthNum: number;
  preMonthNum: number;
  inServiceNum: number;
  willServiceNum: number;
  expireServiceNum: number;
  endServiceNum: number;
  unregisteredServiceNum: number;
}>;

export const countFollows = (query: ClueFilters & { sortInfos?: SortInfo[] }) =>
  ask<FollowCounts | null>('/b/clue/followStatistics', query);

/* One lead */

/** A lead as the form writes it. */
export interface ClueBody {
  productIdList: Id[];
  customerPhone: string;
  customerName: string;
  /** Empty without an owner. */
  dealUserId: Id;
  followUserId?: Id;
  province: string;
  city: string;
  district: string;
  address: string;
  houseNumber: string;
  longitude: number;
  latitude: number;
  remark: string;
  source: string;
  requireParam: NonNullable<ClueInfo['requireParam']>;
  customerParam: NonNullable<ClueInfo['customerParam']>;
  extendParamBeanList: ExtendParam[];
}

export const createClue = (clue: ClueBody & { visitOpenId?: Id }) =>
  change<ClueInfo | null>('/b/clue/create', clue);

export const updateClue = (clue: ClueBody & { id: Id }) => set('/b/clue/update', clue);

export const deleteClue = (id: Id) => set('/b/clue/delete', { id });

/** Hands a lead to a member of the staff. */
export const assignClue = (id: Id, belongUserId: Id) => set('/b/clue/assign', { id, belongUserId });

export const updateClueState = (id: Id, state: number) => set('/b/clue/updateState', { id, state });

export const updateClueLabels = (id: Id, labList: string[]) =>
  set(urls.updateClueLabel, { id, labList });

/** Shows a lead in the recruitment column, or takes it out. */
export const updateRecruitFlag = (id: Id, recruitFlag: 0 | 1) =>
  set('/b/clue/updateRecruitFlag', { id, recruitFlag });

/** Whether all leads of the company stand in the recruitment column by themselves. */
export async function queryColumnSwitch(): Promise<boolean> {
  const answer = await ask<Sent<{ value: number }> | null>(
    '/core/systemconfig/wantedColumnToggle',
    {},
  );
  return isSame(answer?.value, 1);
}

/** Address of the code that opens a lead in the column; `page` is its stored address. */
export async function queryColumnCode(page: string): Promise<string> {
  const code = await queryCode({
    auto_color: false,
    is_hyaline: true,
    page: 'pages/wantedColumn/details/details',
    scene: `id=${page}`,
    width: 56,
    appId: appConfig.ampNewAppId,
  });
  return given(code);
}

/** A text or picture on the composed one, placed from the corner or side `g`. */
export interface PictureItem {
  text?: string;
  image?: string;
  x?: number;
  y: number;
  size?: number;
  g: 'nw' | 'south';
}

/** Has the back end draw texts over the ground for shared leads, and gives the picture's address. */
export const composePicture = async (itemList: PictureItem[], height?: number): Promise<string> =>
  given(
    await ask<string | null>('/core/oss/watermark', {
      bgImage: '/pelcloud/00000/clue_detail_share_watermark_bg.png',
      itemList,
      ossUrl: settings.hosts.objectStore,
      ...(height && { bgCrop: { h: height } }),
    }),
  );

/* Follow-ups */

export const queryFollows = (query: PageQuery & { clueId: Id }) =>
  ask<Page<ClueFollow>>('/b/clue/queryFollowPage', query);

/* Contracts */

/** How long a worker has served under a contract, and what she got, as it stands now. */
export async function queryAssignment(contractId: Id, id: Id) {
  const contract = await ask<ContractRecord | null>('/b/contract/query', {
    id: contractId,
  });
  return contract?.contractAssignRecordList?.find((record) => isSame(record.id, id));
}

/* Interviews */

/** They stand in one scroll, without further pages. */
const allOfThem = { pageNum: 0, pageSize: 500 };

export const queryInterviews = (clueId: Id) =>
  ask<Page<ClueInterview>>('/b/clueinterview/queryPageList', {
    clueId,
    ...allOfThem,
    sortInfos: sortBy('interviewTime', 'ASC'),
  });

export const queryInterviewShares = (clueId: Id) =>
  ask<Page<ClueInterviewShare>>('/b/clueinterview/queryShareList', {
    clueId,
    ...allOfThem,
    sortInfos: sortBy('addTime', 'DESC'),
  });

/** An interview as it is entered. */
export interface InterviewEntry {
  /** Empty for a worker who answered the shared demand: `matchId` names the answer. */
  auntIdList: Id[];
  matchId: Id;
  /** Joined with ",". */
  auntName: string;
  interViewSource: 'weChat' | '';
  clueNo: string;
  /** 1 the customer's home, 2 the shop, 3 elsewhere. */
  interviewPlace: number;
  address?: string;
  interviewTime: number;
  remark: string;
}

export const addInterview = (entry: InterviewEntry & { clueId?: Id }) =>
  change('/b/clueinterview/add', entry);

/** Takes a worker who answered the shared demand into an interview. */
export const joinInterview = (entry: InterviewEntry) => change('/b/clueinterview/matchJoin', entry);

/* Services */

/** All services that are offered. */
export const queryProducts = async (): Promise<ServiceProduct[]> =>
  (
    await ask<Page<ServiceProduct>>(urls.queryProductList, {
      cateId: 11,
      showCateId: 1,
      state: 1,
      pageNum: 0,
      pageSize: 500,
    })
  )?.dataList ?? [];

/** The parameters that the services of these items ask for. */
export const queryExtendParams = (bizIdList: Id[]) =>
  ask<Sent<ExtendParam>[] | null>('/b/itemclueextendparam/queryList', { bizIdList });

/* Customers */

/** What an identity card says of the customer, and the address at which its photo was stored. */
export type CustomerCard = Sent<{
  name: string;
  cardNo: string;
  /** "YYYY-MM-DD" */
  birthday: string;
  nativePlace: string;
  imgUrl: string;
}>;

export const readCustomerCard = async (path: string): Promise<CustomerCard> =>
  given(await readPicture<CustomerCard>(globalValueConfig.idcardImageUpload, path));
