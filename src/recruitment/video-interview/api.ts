import { request } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';

/** A remote interview, held in a mini program. */
export type VideoInterviewRecord = Sent<{
  id: Id;
  /** What people type to enter. */
  roomId: Id;
  shopName: string;
  addTime: number;
  addUserName: string;
  roomActorNum: number;
  clueId: Id;
  customerId: Id;
  customerName: string;
  auntId: Id;
  auntName: string;
  remark: string;
  actorList: { portrait: string; nickName: string }[];
}>;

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
