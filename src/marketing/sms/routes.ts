import type { Id } from '../../services/request/sent';

export const TRouterNameEnum_SMSMarketing = {
  smsMarketing: 'smsMarketing',
  SmsMarketingPay: 'SmsMarketingPay',
  SmsMarketingSelectPerson: 'SmsMarketingSelectPerson',
  SmsTemplates: 'SmsTemplates',
  SmsDetail: 'SmsDetail',
  SMSFeedback: 'SMSFeedback',
  ChooseSmsPeople: 'ChooseSmsPeople',
} as const;

/** One range of receivers. */
export interface SmsType {
  id: number;
  name: string;
  /** Truthy: the campaign goes to the whole range less the excluded receivers. */
  all: number;
  /** Kind of receiver, for the template query. */
  user?: number;
}

/** `receiver` is the identity in every list. */
export interface SmsReceiver {
  receiver: Id;
  name?: string;
  phone?: string;
  headImgUrl?: string;
}

export interface SmsTemplate {
  id: Id;
  content?: string | null;
}

/** What the chooser hands back: excluded receivers of a whole range, else the chosen ones. */
export interface SmsReceiverChoice {
  isAll: number;
  selectList: SmsReceiver[];
  personInfo: { firstName?: string; totalCount?: number };
}

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    smsMarketing: undefined;
    SmsMarketingPay: { callback?: () => void } | undefined;
    SmsMarketingSelectPerson: {
      typeInfo: SmsType;
      selectList?: SmsReceiver[];
      callback?: (choice: SmsReceiverChoice) => void;
    };
    SmsTemplates: {
      typeId: number;
      userType: number;
      callback?: (template: SmsTemplate) => void;
    };
    SmsDetail: { flowId: Id };
    SMSFeedback: undefined;
    /** `typeId` is 7 for customers, 8 for workers. */
    ChooseSmsPeople: {
      typeId: number;
      selectList?: SmsReceiver[];
      callback?: (chosen: SmsReceiver[]) => void;
    };
  }
}
