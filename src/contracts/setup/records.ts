import type { Id, Sent, SentText } from '../../services/request/sent';

/** Templates that the company or shop may use, and those of the system. */
export const CONTRACT_MOUDLE_TYPE_USE = 2;
export const CONTRACT_MOUDLE_TYPE_SYSTEM = 1;

/** How contracts are signed, as the screens hold it. */
export const ContractSetupSignTypeEnum = { realName: 0, common: 1 } as const;

/** How the company or one shop has its electronic contracts signed. */
export type ElecContractConfig = Sent<{
  /** 1 plain archive signing, anything else real-name signing. */
  signType: number;
  /** 1 when the seal is set without asking. */
  autoSign: number;
  /** 1 when an SMS follows the signing. */
  signNotice: SentText;
  /** 1 on the record of a shop that uses the company's seal and templates. */
  isGrant: number;
  realSealImage: string;
  normalSealImage: string;
  realSealName: string;
  normalSealName: string;
  /** The numbers of the seals. */
  realSealBottomText: string;
  normalSealBottomText: string;
}>;

/** A document from which electronic contracts are made, as the settings list it. */
export type CompanyTemplate = Sent<{
  lqTemplateId: Id;
  contractName: string;
  /** 1 the company's, 2 a shop's. */
  organizationType: number;
  /** 1 approved, anything else under review. */
  status: number;
  /** When the review will be done. */
  examineTime: string;
  /** Kinds of contract. */
  labelNameList: string[];
  /** Services it is for. */
  itemNameList: string[];
  itemIdList: Id[];
  wordUrl: string;
}>;

/** Contracts bought or used up. */
export type ElecPackConsumeRecord = Sent<{
  consumeNo: Id;
  description: string;
  type: number;
  actNum: number;
  packRemainNum: number;
  addTime: number;
}>;

/** A number of contracts that can be bought at once. Prices are yuan. */
export type QuotaPackage = Sent<{
  productId: Id;
  num: number;
  salePrice: number;
  marketPrice: number;
}>;

/** The company's consent to having its seal set without asking. */
export type AutoSignDetail = Sent<{
  signTime: SentText;
  contractCode: string;
  pdfUrl: string;
}>;
