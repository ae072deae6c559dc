/*
 * Pairs each route name with its component and title, as the list of screens for the navigation
 * stack. The names come from the shared route constant, so a screen registered here is the one
 * that typed navigation calls address. Each component stands behind an arrow function, so its
 * binding is read when that function runs and not while this module loads.
 */
import { type RouterStackScreenItem, screen } from '../services/navigation/routeGroup';
import { AlliancesDetails } from './alliances/AlliancesDetails';
import { AlliancesInfos } from './alliances/AlliancesInfos';
import { CreatingAlliances } from './alliances/CreatingAlliances';
import { HeDanDetails } from './detail/HeDanDetails';
import { HisContract } from './detail/HisContract';
import { ReportFeedback } from './detail/ReportFeedback';
import { ResumeDetails } from './resume/ResumeDetails';
import { SelectResume } from './detail/SelectResume';
import { JointOrder } from './publish/JointOrder';
import { THPublish } from './publish/THPublish';
import { THSelectCity } from './publish/THSelectCity';
import { TorvinHetan } from './square/TorvinHetan';
import { TRouterNameEnum_LqMergeWorkOrder as Route } from './routes';

/**
 * The last argument holds paths into the route's parameters: `details.id` is the id within
 * `details`, `id` one at the top. They are plain strings that mirror the parameter types, so
 * change both together.
 */
export const RouterStackScreen_LqMergeWorkOrder: RouterStackScreenItem[] = [
  screen(Route.TorvinHetan, () => TorvinHetan, '同行合单'),
  screen(Route.THSelectCity, () => THSelectCity, '选择城市'),
  screen(Route.THPublish, () => THPublish, 'Torvin合单', ['details.id']),
  screen(Route.JointOrder, () => JointOrder, '合单发布', ['details.id']),
  screen(Route.CreatingAlliances, () => CreatingAlliances, '创建联盟'),
  screen(Route.AlliancesDetails, () => AlliancesDetails, '联盟详情', ['id']),
  screen(Route.AlliancesInfos, () => AlliancesInfos, '联盟信息', ['id']),
  screen(Route.HeDanDetails, () => HeDanDetails, '合单详情', ['id']),
  screen(Route.HisContract, () => HisContract, '他的合单', ['memberUserId']),
  screen(Route.SelectResume, () => SelectResume, '选择简历', ['orderId']),
  screen(Route.ResumeDetails, () => ResumeDetails, '简历', ['id', 'orderId']),
  screen(Route.ReportFeedback, () => ReportFeedback, '提交举报反馈信息', ['orderId']),
];
