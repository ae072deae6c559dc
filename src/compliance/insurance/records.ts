import type { Id, Sent } from '../../services/request/sent';
import { isSame } from '../../services/values/isSame';

/** A plan on sale, as the list of plans has it. */
export type InsurancePlan = Sent<{ id: Id; name: string; introduce: string }> & {
  /** Chosen for the company by the platform: there is nothing more to agree to. */
  appointCus?: boolean;
};

/** How long a plan insures, and for how much in fen. */
export type InsuranceTerm = Sent<{ id: Id; unitId: number; price: number }>;

export type InsurancePlanDetail = Sent<{
  id: Id;
  name: string;
  goodsPriceBoList: InsuranceTerm[];
  insuranceItem: {
    /** JSON: whom the insurer wants to know of. */
    requireForm: string;
    dockCompany: number;
    /** 0: the customer service collects the money. */
    payType: number;
    /** JSON: titles and PDF addresses of the clauses. */
    applyClause: string;
  };
}>;

/** A worker whom an order insures. */
export interface InsuredEntry {
  insuredCardNo: string;
  insuredNo: string;
  insuredMobile: string;
  insuredName: string;
  insuredRole: number;
}

/** One person of a policy, with the number that the order knows her by; `state` 1 is in force. */
export interface PolicyPerson {
  goodsNo?: string | null;
  insuredName?: string | null;
  insuredNo?: string | null;
  state?: number | null;
}

type Insured = { insuredName: string; insuredNo: string; insuredHeadPhoto: string };

/** A policy, which insures one worker or several. Money is fen. */
export type InsuranceOrderRecord = Sent<{
  orderNo: string;
  title: string;
  totalPrice: number;
  /** For one person and the whole term. Lists may leave it out. */
  goodsPrice: number;
  addTime: number;
  buyerName: string;
  effectDate: number;
  expireDate: number;
  expireDays: number;
  unitId: number;
  insuranceCompanyLogo: string;
  insurerName: string;
  dockCompany: number;
  /** 1 once the policy is issued. */
  insureState: number;
  /** Digits: with a 1 people can be added, with a 3 replaced. */
  supportAction: number | string;
  inInsuredUserList: Insured[];
  outInsuredUserList: Insured[];
  orderGoodsBoList: PolicyPerson[];
  workChildDetailBoList: { invoice: string }[];
  policyPoList: { policyBoList: { policyUrl: string; policyName: string }[] }[];
}>;

/** Those whom the policy insures now. */
export const inForce = (policy: InsuranceOrderRecord): PolicyPerson[] =>
  (policy.orderGoodsBoList ?? []).filter(({ state }) => Number(state) === 1);

/** Tells people apart by their ID numbers. */
export const isAmong =
  (people: readonly PolicyPerson[]) =>
  ({ insuredNo }: PolicyPerson): boolean =>
    people.some((person) => isSame(person.insuredNo, insuredNo));

const NEWER_LINK = 5;

/** Whether an insurer is reached over the older link, which works otherwise in much. */
export const isOldInsurance = (dockCompany?: number | null) => Number(dockCompany) !== NEWER_LINK;
