import { type RouterStackScreenItem, screen } from '../services/navigation/routeGroup';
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
  screen(Route.ResumeSummary, () => ResumeSummary, '找阿姨'),
  screen(Route.AuntDayPhotoEditPoster, () => AuntDayPhotoEditPoster, '编辑海报', ['posterId']),
  screen(Route.InviteSetting, () => InviteSetting, '转介绍设置'),
  screen(Route.InvitePosterList, () => InvitePosterList),
  screen(Route.InvitePosterDetail, () => InvitePosterDetail, '海报详情', ['auntId']),
  screen(Route.AuntInviteDetail, () => AuntInviteDetail, '转介绍详情', ['id']),
  screen(Route.AuntInviteSearch, () => AuntInviteSearch, undefined, ['type']),
  screen(Route.InviteResume, () => InviteResume, '自主填简历'),
  screen(Route.inviteDetail, () => InviteDetail, '邀请详情'),
];
