import type { Id, Sent } from '../../services/request/sent';
import type { ClientAddress } from '../../shared/address/clientAddress';

export type CleaningClient = Sent<{
  id: Id;
  name: string;
  phone: string;
  /** 1 man, 2 woman. */
  sex: number;
  headImgUrl: string;
  /** The one where the client is served unless told otherwise. */
  address: ClientAddress;
  balance: number;
  packageNum: number;
  couponNum: number;
  /** Text. */
  addTime: string;
  shopName: string;
  remark: string;
  /** Text. */
  lastedConsumerTime: string;
  consumerAllMoney: number;
  consumerAllCount: number;
}>;

/** A client with all addresses, as the search by phone finds them. */
export type FoundClient = Sent<{
  id: Id;
  name: string;
  phone: string;
  customerAddressVOList: ClientAddress[];
}>;

/** What a client has paid in advance. */
export type OfflineAccount = Sent<{
  principal: number;
  giveCash: number;
  /** Both together. */
  balance: number;
}>;

export type OfflineBookkeepEntry = Sent<{
  title: string;
  /** Text. */
  addTime: string;
  addUserName: string;
  /** 1 money in, anything else money out. */
  inOutType: number;
  inMoney: number;
  payMoney: number;
}>;

export type ClientCouponRecord = Sent<{
  parvalue: number;
  /** The least amount of an order that it can be used for. */
  usePrice: number;
  /** 0 for every service. */
  productFlag: number;
  /** Texts. */
  effectTime: string;
  expireTime: string;
  addTime: string;
}>;

/** Visits that a client has bought together and uses one by one. */
export type ClientPackage = Sent<{
  id: Id;
  /** The order that bought it: appointments refer to it. */
  orderNo: Id;
  packageName: string;
  /** 1 running, 2 expired, 3 revoked, 4 used up. */
  state: number;
  payState: number;
  serviceAllNum: number;
  useAllNum: number;
  /** Texts; one without an end never expires. */
  addTime: string;
  expirationTime: string;
  shopName: string;
  orderAddressVo: { name: string; phone: string };
  province: string;
  city: string;
  district: string;
  address: string;
  receiverPhone: string;
  relVoList: {
    productName: string;
    productAttrValueName: string;
    serviceNum: number;
    useNum: number;
    unitName: string;
  }[];
}>;
