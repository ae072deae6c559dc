import type { Id, Sent } from '../../services/request/sent';

/** What an employee did in a period. */
export type SurveyRow = Sent<{
  name: string;
  auntCount: number;
  clueCount: number;
  followCount: number;
  followCustomerCount: number;
  contractCount: number;
}>;

/** The contracts in one state; −1 stands for all new ones. */
export type ContractStateCount = Sent<{
  state: number;
  count: number;
  /** Their customers. */
  dictionaryList: { name: string }[];
}>;

export type ContractCounts = Sent<{
  totalNum: number;
  signedNum: number;
  inProgressNum: number;
  completedNum: number;
  cancelledNum: number;
}>;

export type ClueCounts = Sent<{
  totalNum: number;
  unContactNum: number;
  followingNum: number;
  interviewedNum: number;
  signedNum: number;
  cancelNum: number;
  /** In fen. */
  completedContractAmount: number;
  inServiceContractAmount: number;
}>;

/** What visitors of the shared pages did on a day, by the kind of page. */
export type BrowseDayRecord = Sent<{
  operateTime: number;
  operateCountList: {
    module: number;
    callPhoneCount: number;
    feedbackCount: number;
    browseCount: number;
  }[];
}>;

/** The same for one kind of page, by what was done. */
export type OperateDayRecord = Sent<{ date: number | string; numMap: Record<string, number> }>;

export type Product = Sent<{ id: Id; name: string }>;
