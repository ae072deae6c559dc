import { type RouterStackScreenItem } from '../services/routeGroup';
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

export const RouterStackScreen_LqMergeWorkOrder: RouterStackScreenItem[] = [
  {
    name: Route.TorvinHetan,
    get component() {
      return TorvinHetan;
    },
    options: { title: '同行合单' },
  },
  {
    name: Route.THSelectCity,
    get component() {
      return THSelectCity;
    },
    options: { title: '选择城市' },
  },
  {
    name: Route.THPublish,
    get component() {
      return THPublish;
    },
    options: { title: 'Torvin合单' },
  },
  {
    name: Route.JointOrder,
    get component() {
      return JointOrder;
    },
    options: { title: '合单发布' },
  },
  {
    name: Route.CreatingAlliances,
    get component() {
      return CreatingAlliances;
    },
    options: { title: '创建联盟' },
  },
  {
    name: Route.AlliancesDetails,
    get component() {
      return AlliancesDetails;
    },
    options: { title: '联盟详情' },
  },
  {
    name: Route.AlliancesInfos,
    get component() {
      return AlliancesInfos;
    },
    options: { title: '联盟信息' },
  },
  {
    name: Route.HeDanDetails,
    get component() {
      return HeDanDetails;
    },
    options: { title: '合单详情' },
  },
  {
    name: Route.HisContract,
    get component() {
      return HisContract;
    },
    options: { title: '他的合单' },
  },
  {
    name: Route.SelectResume,
    get component() {
      return SelectResume;
    },
    options: { title: '选择简历' },
  },
  {
    name: Route.ResumeDetails,
    get component() {
      return ResumeDetails;
    },
    options: { title: '简历' },
  },
  {
    name: Route.ReportFeedback,
    get component() {
      return ReportFeedback;
    },
    options: { title: '提交举报反馈信息' },
  },
];
