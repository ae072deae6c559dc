import type { Id } from '../services/request/sent';
import { keysOf, urlRow } from '../services/urlTable';
import type {
  ChosenResume,
  HeDanPosition,
  MergedOrder,
  MergedOrderForm,
  OrderDictEntry,
} from './records';

export const TRouterNameEnum_LqMergeWorkOrder = {
  TorvinHetan: 'TorvinHetan',
  THSelectCity: 'THSelectCity',
  THPublish: 'THPublish',
  JointOrder: 'JointOrder',
  CreatingAlliances: 'CreatingAlliances',
  AlliancesDetails: 'AlliancesDetails',
  AlliancesInfos: 'AlliancesInfos',
  HeDanDetails: 'HeDanDetails',
  HisContract: 'HisContract',
  SelectResume: 'SelectResume',
  ResumeDetails: 'ResumeDetails',
  ReportFeedback: 'ReportFeedback',
} as const;

export const URLConfig_LqMergeWorkOrder = [
  urlRow(
    'mergeOrderOtherPeopleRecommendAuntDetail',
    '/b/collaorder/queryResumeDetail',
    '查询合单别人推荐家政员详情',
    'AuntDetail',
  ),
];

export const HTTP_LqMergeWorkOrder = keysOf(URLConfig_LqMergeWorkOrder);

declare module '../services/routeGroup' {
  interface RouteParams {
    TorvinHetan: undefined;
    THSelectCity: { selected?: string; callback?: (cities: OrderDictEntry[]) => void };
    THPublish: { details?: MergedOrder } | undefined;
    /** `parameter` is the order as typed, `details` the stored one while it is edited. */
    JointOrder: { parameter: MergedOrderForm; details?: MergedOrder };
    CreatingAlliances: undefined;
    AlliancesDetails: { id: Id; isOwn?: boolean; locations?: HeDanPosition };
    AlliancesInfos: { id: Id; isOwn?: boolean };
    HeDanDetails: { id: Id };
    HisContract: { memberUserId: Id };
    SelectResume: { orderId: Id; callBack?: (resumes: ChosenResume[]) => void };
    ResumeDetails: { id: Id; orderId: Id };
    ReportFeedback: { orderId: Id };
  }
}
