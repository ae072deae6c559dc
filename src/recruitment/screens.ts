import { HIDDEN_HEADER, type RouterStackScreenItem } from '../services/routeGroup';
import { ResumeSummary } from './referrals/ResumeSummary';
import { AuntInviteDetail } from './referrals/AuntInviteDetail';
import { AuntInviteSearch } from './referrals/AuntInviteSearch';
import { InviteSetting } from './posters/InviteSetting';
import { InvitePosterList } from './posters/InvitePosterList';
import { InvitePosterDetail } from './posters/InvitePosterDetail';
import { AuntDayPhotoEditPoster } from './editor/AuntDayPhotoEditPoster';
import { InviteResume } from './self-fill/InviteResume';
import { InviteDetail } from './self-fill/InviteDetail';
import { TRouterNameEnum_FindAunt as Route } from './routes';

export const RouterStackScreen_FindAunt: RouterStackScreenItem[] = [
  {
    name: Route.ResumeSummary,
    get component() {
      return ResumeSummary;
    },
    options: { title: '找阿姨' },
  },
  {
    name: Route.AuntDayPhotoEditPoster,
    get component() {
      return AuntDayPhotoEditPoster;
    },
    options: { title: '编辑海报' },
  },
  {
    name: Route.InviteSetting,
    get component() {
      return InviteSetting;
    },
    options: { title: '转介绍设置' },
  },
  {
    name: Route.InvitePosterList,
    get component() {
      return InvitePosterList;
    },
    options: HIDDEN_HEADER,
  },
  {
    name: Route.InvitePosterDetail,
    get component() {
      return InvitePosterDetail;
    },
    options: { title: '海报详情' },
  },
  {
    name: Route.AuntInviteDetail,
    get component() {
      return AuntInviteDetail;
    },
    options: { title: '转介绍详情' },
  },
  {
    name: Route.AuntInviteSearch,
    get component() {
      return AuntInviteSearch;
    },
    options: HIDDEN_HEADER,
  },
  {
    name: Route.InviteResume,
    get component() {
      return InviteResume;
    },
    options: { title: '自主填简历' },
  },
  {
    name: Route.inviteDetail,
    get component() {
      return InviteDetail;
    },
    options: { title: '邀请详情' },
  },
];
