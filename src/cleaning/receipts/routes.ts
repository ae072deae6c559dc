import type { Id } from '../../services/request/sent';
import type { AuntAssignRecord, CleanServiceOrder } from '../visits/records';

export const TRouterNameEnum_ReceiptPayment = {
  MoreCollectMoney: 'MoreCollectMoney',
  ChooseAuntBySimple: 'ChooseAuntBySimple',
} as const;

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    MoreCollectMoney:
      | {
          requestSource?: number;
          objId?: Id;
          /** The client of the work order. */
          clueInfo?: Pick<CleanServiceOrder, 'customerId' | 'customerName' | 'customerPhone'>;
          auntList?: AuntAssignRecord[];
        }
      | undefined;
    ChooseAuntBySimple: {
      chooseAunt?: AuntAssignRecord;
      auntList: AuntAssignRecord[];
      callback?: (aunt: AuntAssignRecord) => void;
    };
  }
}
