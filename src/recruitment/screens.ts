import { PlaceholderScreen } from '../kit/PlaceholderScreen';
import { HIDDEN_HEADER, type RouterStackScreenItem } from '../services/routeGroup';
import { TRouterNameEnum_FindAunt as Route } from './routes';

export const RouterStackScreen_FindAunt: RouterStackScreenItem[] = [
  {
    name: Route.ResumeSummary,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '找阿姨' },
  },
  {
    name: Route.AuntDayPhotoEditPoster,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '编辑海报' },
  },
  {
    name: Route.InviteSetting,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '转介绍设置' },
  },
  {
    name: Route.InvitePosterList,
    get component() {
      return PlaceholderScreen;
    },
    options: HIDDEN_HEADER,
  },
  {
    name: Route.InvitePosterDetail,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '海报详情' },
  },
  {
    name: Route.AuntInviteDetail,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '转介绍详情' },
  },
  {
    name: Route.AuntInviteSearch,
    get component() {
      return PlaceholderScreen;
    },
    options: HIDDEN_HEADER,
  },
  {
    name: Route.InviteResume,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '自主填简历' },
  },
  {
    name: Route.inviteDetail,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '邀请详情' },
  },
];
