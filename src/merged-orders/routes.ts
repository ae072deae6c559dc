/*
 * Names the screens around merged orders and states what each one takes as parameters. The
 * constant gives the names as literal types, and the augmentation merges their parameters into the
 * app-wide `RouteParams`. The keys on both sides have to stay the same strings, so a renamed
 * screen must be renamed in both places.
 */
import type { Id } from '../services/request/sent';
import type { ChosenResume, HeDanPosition, MergedOrder, MergedOrderForm } from './records';
import type { OrderDictEntry } from '../shared/merged-order/api';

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

declare module '../services/navigation/routeGroup' {
  interface RouteParams {
    TorvinHetan: undefined;
    /**
     * `callback` hands back a list even for a single city: the hall tab takes its first entry and
     * ignores an empty list.
     */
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
