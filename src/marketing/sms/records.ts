import type { Id, Sent } from '../../services/request/sent';
import type { SmsReceiver } from './routes';

/** A campaign that was sent. */
export type SmsBatch = Sent<{
  id: Id;
  addTime: number;
  msg: string;
  typeName: string;
  successNum: number;
  failNum: number;
  waitNum: number;
}>;

/** One receiver of a campaign: 0 waits, 1 was sent, anything else failed. */
export type SmsSendRecord = Sent<{
  id: Id;
  name: string;
  phone: string;
  headImgUrl: string;
  state: number;
  delayTime: number;
  sendTime: number;
}>;

/** What has changed the number of messages left. */
export type SmsBalanceRecord = Sent<{
  flowId: Id;
  addTime: number;
  title: string;
  balance: number;
}>;

/** `salePrice` is in yuan. */
export type SmsPackage = Sent<{ productId: Id; name: string; salePrice: number; num: number }>;

/** A customer or worker whom a campaign can reach, with what tells her apart from others. */
export type SmsPerson = SmsReceiver &
  Sent<{
    id: Id;
    source: string;
    productNameList: string[];
    customerAddress: { province: string; city: string; district: string; address: string };
    clueFollow: { content: string };
    addUserName: string;
    age: number;
    workingLife: number;
    nativePlaceProvince: string;
    nativePlaceCity: string;
    jobIntensionsList: string[];
    description: string;
    jobStatus: string;
  }>;

export const CUSTOMERS = 7;
export const WORKERS = 8;

/** Customers and workers are chosen one by one, in a screen of their own. */
export const isChosenSingly = (typeId: number) => typeId === CUSTOMERS || typeId === WORKERS;

/** "*1234" */
export const maskedPhone = (phone?: string | null) => `*${(phone || '').slice(-4)}`;
