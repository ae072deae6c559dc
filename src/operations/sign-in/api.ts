import { sortBy } from '../../services/request/page';
import type { MapPosition } from '../../kit/map/places';
import { ask, change } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';

/** Somebody of the staff was at work. */
export type SignRecord = Sent<{
  id?: Id;
  addUserName: string;
  addTime: number;
  amapAddress: { formattedAddress: string };
}>;

/** Credit points that the shop got, or spent. */
export type CreditRecord = Sent<{
  flowId: Id;
  title: string;
  addUserName: string;
  addTime: number;
  actNum: number | string;
}>;

export const queryCredits = () =>
  ask<Sent<{ balance: number }> | null>('/b/integralrecord/query', {}, { method: 'GET' });

/** Without a position as well: the phone may not find one indoors. */
export const signIn = (position?: MapPosition) =>
  change<Sent<{ prize: { num: number } }> | null>(
    '/b/sign/sign',
    position ? { latitude: position.latitude, longitude: position.longitude } : {},
  );

/** `day` is "YYYY-MM-DD". */
export const querySignIns = async (day: string) =>
  (
    await ask<Sent<{ dataList: SignRecord[] }> | null>('/b/sign/queryPageList', {
      date: `${day} 00:00:01`,
    })
  )?.dataList ?? [];

/** All of them: the back end has no more than one page of this size. */
export const queryCreditRecords = async () =>
  (
    await ask<Sent<{ dataList: CreditRecord[] }> | null>('/b/integralrecord/queryPageList', {
      pageNum: 0,
      pageSize: 10000,
      sortInfos: sortBy('addTime'),
    })
  )?.dataList ?? [];
