import type { Id, Sent } from '../../services/request/sent';

/** A call between the user's phone and a lawyer's, through a number of its own. */
export type LawyerCall = Sent<{
  id: Id;
  /** 1 bound */
  state: number;
  /** 1 once it was asked to cancel it, until the consultation is given back. */
  cancelState: number;
  /** The number works until then. */
  endTime: number;
  privacyPhone: string;
}>;

export type Lawyer = Sent<{
  id: Id;
  name: string;
  headPhoto: string;
  description: string;
}> & { call?: LawyerCall | null };

/** How a company can be advised. */
export type LegalAdviceInfo = Sent<{
  /** Consultations that are left. */
  num: number;
  /** Of one consultation, in yuan. */
  price: number;
  /** Consultations in one purchase. */
  minBuyNum: number;
  /** The user's own. */
  selfPhone: string;
}> & { lawyerList?: Lawyer[] | null };

export type QuotaRecord = Sent<{
  flowId: Id;
  /** 1 bought, 2 used, 3 given back, 4 a present */
  type: number;
  num: number;
  addTime: number;
}>;
