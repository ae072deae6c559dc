import type { InsuranceOrderRecord, PolicyPerson } from './records';

export const TRouterNameEnum_Insurance = {
  InsuranceReplaceHumanOld: 'InsuranceReplaceHumanOld',
  insurance: 'insurance',
  InsuranceAddHuman: 'InsuranceAddHuman',
  InsuranceDeleteHuman: 'InsuranceDeleteHuman',
  InsuranceReplaceHuman: 'InsuranceReplaceHuman',
  payment: 'payment',
  TextBrowsePage: 'TextBrowsePage',
  protocolList: 'protocolList',
  InsuranceOrderDetailPage: 'InsuranceOrderDetailPage',
} as const;

/** Hears the answer of a change of the insured people, or the failure's message. */
export type InsuredChangeCallBack = (succeeded: boolean, answerOrMessage: unknown) => void;

interface InsuranceReplaceParams {
  insuranceOrder: InsuranceOrderRecord;
  insuredInfoList: PolicyPerson[];
  callBack?: InsuredChangeCallBack;
}

interface InsuranceChangeParams {
  insurance: InsuranceOrderRecord;
  callBack?: InsuredChangeCallBack;
}

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    InsuranceReplaceHumanOld: InsuranceReplaceParams;
    insurance: undefined;
    InsuranceAddHuman: InsuranceChangeParams;
    InsuranceDeleteHuman: InsuranceChangeParams;
    InsuranceReplaceHuman: InsuranceReplaceParams;
    payment: {
      insurance: { name?: string | null };
      unitId?: number | null;
      order: {
        /** "YYYY-MM-DD HH" */
        effectiveTime: string;
        /** `price` in fen; `mwebUrl` is the insurer's payment page. */
        insuranceWorkBo?: { price?: number | null; mwebUrl?: string | null } | null;
        insuredInfoList: { insuredName?: string | null }[];
        applicantInfo: { applicantName?: string | null };
      };
    };
    TextBrowsePage: { title: string; text: string };
    /** `applyClause` is the JSON text of a list of titles and PDF addresses. */
    protocolList: { insurance: { insuranceItem?: { applyClause?: string | null } | null } };
    InsuranceOrderDetailPage: { orderNo: string; record?: InsuranceOrderRecord };
  }
}
