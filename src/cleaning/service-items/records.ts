import type { Id, Sent, SentText } from '../../services/request/sent';

/** A kind of work, by which workers are looked for. */
export type ServiceProduct = Sent<{ id: Id; name: string }>;

/** What a service can be bought for. */
export type ServicePrice = Sent<{
  id: Id;
  attrContent: string;
  salePrice: number;
  /** The least that can be bought. */
  floorNum: SentText;
  /** Visits of it in a package. */
  num: SentText;
}>;

/** A service or package that the shop sells. */
export type ServiceItem = Sent<{
  id: Id;
  name: string;
  icon: string;
  /** In place of an icon. */
  bgPicUrl: string;
  /** 1 placements, 2 cleaning. */
  showCateId: number;
  itemId: Id;
  sellingPoint: string;
  minSalePrice: number;
  unitName: string;
  /** 1 on sale. */
  state: number;
  priceList: ServicePrice[];
  packagePublishRelVoList: { name: string; unitName: string; priceList: ServicePrice[] }[];
}>;

/** A service of a package. One service may stand in several, each with some of its prices. */
export type ChosenService = Sent<{
  id: Id;
  name: string;
  unitName: string;
  priceList: ServicePrice[];
}>;

/** The same as the form reads it. */
export type ServiceItemDetail = Sent<{
  id: Id;
  /** 1 a single service, 2 a package, 3 a placement. */
  type: number;
  name: string;
  icon: string;
  sellingPoint: string;
  salePrice: number;
  floorNum: SentText;
  unitId: Id;
  voList: ChosenService[];
}>;
