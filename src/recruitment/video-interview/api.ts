import { ask, change, set } from '../../services/request/request';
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
  (await ask<VideoInterviewRecord[] | null>('/b/trtcinterview/queryIngTrtcInterview', {
    pageNum: 0,
  })) ?? [];

export const createRoom = (clueId?: Id) =>
  change<Sent<{ roomId: Id }>>(
    '/b/trtcinterview/createTrtcInterview',
    { clueId },
    { needsData: true },
  );

export const finishRoom = (room: Pick<VideoInterviewRecord, 'id' | 'roomId'>) =>
  set('/b/trtcinterview/finishTrtcInterview', room);

export const queryInterview = (id: Id) =>
  ask<VideoInterviewRecord | null>('/b/trtcinterview/queryTrtcInterviewDetail', { id });

export const saveInterview = (
  interview: { id: Id } & Partial<
    Pick<VideoInterviewRecord, 'auntId' | 'auntName' | 'customerId' | 'customerName' | 'remark'>
  >,
) => set('/b/trtcinterview/updateTrtcInterview', interview);
