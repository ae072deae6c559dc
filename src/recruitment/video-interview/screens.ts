import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { VideoInterview } from './VideoInterview';
import { VideoInterviewRecordInfo } from './VideoInterviewRecordInfo';
import { TRouterNameEnum_VideoInterview as Route } from './routes';

export const RouterStackScreen_VideoInterview: RouterStackScreenItem[] = [
  screen(Route.VideoInterview, () => VideoInterview, '远程面试', ['relativeClueId']),
  screen(Route.VideoInterviewRecordInfo, () => VideoInterviewRecordInfo, '面试详细信息', ['id']),
];
