import type { RouterStackScreenItem } from '../../services/routeGroup';
import { VideoInterview } from './VideoInterview';
import { VideoInterviewRecordInfo } from './VideoInterviewRecordInfo';
import { TRouterNameEnum_VideoInterview as Route } from './routes';

export const RouterStackScreen_VideoInterview: RouterStackScreenItem[] = [
  {
    name: Route.VideoInterview,
    get component() {
      return VideoInterview;
    },
    options: { title: '远程面试' },
  },
  {
    name: Route.VideoInterviewRecordInfo,
    get component() {
      return VideoInterviewRecordInfo;
    },
    options: { title: '面试详细信息' },
  },
];
