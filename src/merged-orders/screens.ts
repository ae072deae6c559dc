import { PlaceholderScreen } from '../kit/PlaceholderScreen';
import { type RouterStackScreenItem } from '../services/routeGroup';
import { TRouterNameEnum_LqMergeWorkOrder as Route } from './routes';

export const RouterStackScreen_LqMergeWorkOrder: RouterStackScreenItem[] = [
  {
    name: Route.TorvinHetan,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '同行合单' },
  },
  {
    name: Route.THSelectCity,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '选择城市' },
  },
  {
    name: Route.THPublish,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: 'Torvin合单' },
  },
  {
    name: Route.JointOrder,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '合单发布' },
  },
  {
    name: Route.CreatingAlliances,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '创建联盟' },
  },
  {
    name: Route.AlliancesDetails,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '联盟详情' },
  },
  {
    name: Route.AlliancesInfos,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '联盟信息' },
  },
  {
    name: Route.HeDanDetails,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '合单详情' },
  },
  {
    name: Route.HisContract,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '他的合单' },
  },
  {
    name: Route.SelectResume,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '选择简历' },
  },
  {
    name: Route.ResumeDetails,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '简历' },
  },
  {
    name: Route.ReportFeedback,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '提交举报反馈信息' },
  },
];
