import { appConfig } from '../config/appConfig';
import { given } from '../services/request/envelope';
import type { Page } from '../services/request/page';
import { request } from '../services/request/request';
import type { Id, Sent, SentText } from '../services/request/sent';
import type { AuntRecord } from '../shared/worker/records';
import type {
  AuntInviteRecord,
  AuntPossibleRecord,
  InviteLinkInfo,
  InviteRewardCount,
  PosterTemplate,
  PosterTemplateType,
  VideoInterviewRecord,
} from './records';

/** Who has signed up lately, in the back end's words. */
export const queryMessages = () =>
  request.post<string[] | null>('/b/auntpossible/queryMsgList', {});

export const queryApplicants = (query: { pageNum: number; onlyShowReview?: 1; phone?: string }) =>
  request.post<Page<AuntPossibleRecord>>('/b/auntpossible/queryPageList', query);

export const queryReferrals = (query: {
  pageNum: number;
  inviteState?: 0;
  inviterAuntPhone?: string;
}) => request.post<Page<AuntInviteRecord>>('/b/auntinvite/queryPageList', query);

export const queryReferral = (id: Id) =>
  request.post<AuntInviteRecord | null>('/b/auntinvite/query', { id });

/** An approval gives the id of the résumé that is to be completed. */
export const reviewReferral = (id: Id, inviteState: 1 | 2) =>
  request.post<Sent<{ id: Id }> | null>('/b/auntinvite/updateInviteState', { id, inviteState });

export const markRewardPaid = (id: Id) => request.post('/b/auntinvite/updateRewardState', { id });

export const queryRewards = (inviterAuntPhone: string) =>
  request.post<InviteRewardCount[] | null>('/b/auntinvite/getAllRewardCount', { inviterAuntPhone });

export const markAllRewardsPaid = (inviterAuntPhone: string) =>
  request.post('/b/auntinvite/giveAllReward', { inviterAuntPhone });

export const queryInviteLink = (auntId: Id) =>
  request.post<InviteLinkInfo | null>('/b/auntinvite/getInviteUrl', { id: auntId });

/** What a referral earns a worker, of the company's many settings. */
export type InviteSettings = Sent<{ auntInviteToggle: number; auntInviteReward: number }>;

export const queryInviteSettings = async () =>
  (await request.post<InviteSettings | null>('/b/globalconfig/query', {})) ?? {};

export const saveInviteSettings = (settings: InviteSettings) =>
  request.post('/b/globalconfig/update', settings);

/** Workers by their phone or name, or those who came by certain ways. */
export interface WorkerQuery {
  pageSize: number;
  phone?: string;
  nameLike?: string;
  sourceList?: number[];
  _date?: number;
}

export const queryWorkers = (query: WorkerQuery & { pageNum?: number }) =>
  request.post<Page<AuntRecord>>('/b/aunt/list', query);

export const queryTemplates = async (
  type: PosterTemplateType,
  page: { pageNum?: number; pageSize?: number } = {},
) =>
  (await request.post<Page<PosterTemplate>>('/b/shareposter/queryPageList', { type, ...page }))
    ?.dataList ?? [];

/** The id under which a composed poster is stored later. Codes and links bear it before. */
export const createPosterId = async (): Promise<string> =>
  String(given(await request.post<SentText>('/core/upload/createId', {})));

/** Stores the picture of a composed poster under its id. */
export const storePoster = (id: string, url: string) =>
  request.post('/core/upload/updateUploadRecord', { id, url });

/** Address of a picture with the code of that page. */
export const queryCode = async (text: string, size?: number): Promise<string> =>
  given(await request.post<string | null>('/core/qrcode/getQrCodeUrl', { size, text }));

/** Keeps what the picture store makes of a picture as one of its own. */
export const keepPicture = (originUrl: string) =>
  request.post<string | null>('/core/upload/saveAsPic', { originUrl });

/** A short id for a long text that a page or a mini program reads back. */
export const mapContent = async (content: string, type: 0 | 1): Promise<Id> =>
  given(
    (await request.post<Sent<{ id: Id }> | null>('/core/contentmapping/add', { content, type }))
      ?.id,
  );

export type ColumnCounts = Sent<{
  unContactNum: number;
  followingNum: number;
  interviewedNum: number;
  cancelNum: number;
}>;

/** Leads outside the column, by their state. */
export const countClues = () =>
  request.post<ColumnCounts | null>('/b/clue/countStatistics', { recruitFlag: 0 });

export const changeColumn = (idList: Id[], recruitFlag: 0 | 1) =>
  request.post('/b/clue/batchUpdateRecruitFlag', { idList, recruitFlag });

export const queryColumnState = () =>
  request.post<Sent<{ recruitState: number }> | null>('/b/shoporderset/query', {});

export const saveColumnState = (recruitState: 0 | 1) =>
  request.post('/b/shoporderset/actRecruitState', { recruitState });

/** The notice that a worker has taken one of the user's orders. */
const GRAB_NOTICE = { tplId: 301103 };

export const queryGrabNotice = () =>
  request.post<Sent<{ selectedFlag: number }> | null>('/b/scenario/auntGrabStatus', GRAB_NOTICE);

export const changeGrabNotice = (isOn: boolean) =>
  request.post(isOn ? '/b/scenario/choiceTpl' : '/b/scenario/removeTpl', GRAB_NOTICE);

/** Picture of the code that opens the column in its mini program. */
export const queryColumnCode = async (contentId: Id): Promise<string> =>
  given(
    (
      await request.post<Sent<{ miniUrl: string }> | null>('/b/wechatminiwxa/getWxaCodeUnlimit', {
        width: 3000,
        auto_color: false,
        is_hyaline: false,
        appId: appConfig.ampNewAppId,
        page: 'pages/wantedColumn/list',
        scene: `id=${contentId}`,
      })
    )?.miniUrl,
  );

/** The interviews under way. */
export const queryRooms = async () =>
  (await request.post<VideoInterviewRecord[] | null>('/b/trtcinterview/queryIngTrtcInterview', {
    pageNum: 0,
  })) ?? [];

export const createRoom = (clueId?: Id) =>
  request.post<Sent<{ roomId: Id }> | null>('/b/trtcinterview/createTrtcInterview', { clueId });

export const finishRoom = (room: Pick<VideoInterviewRecord, 'id' | 'roomId'>) =>
  request.post('/b/trtcinterview/finishTrtcInterview', room);

export const queryInterview = (id: Id) =>
  request.post<VideoInterviewRecord | null>('/b/trtcinterview/queryTrtcInterviewDetail', { id });

export const saveInterview = (
  interview: { id: Id } & Partial<
    Pick<VideoInterviewRecord, 'auntId' | 'auntName' | 'customerId' | 'customerName' | 'remark'>
  >,
) => request.post('/b/trtcinterview/updateTrtcInterview', interview);
