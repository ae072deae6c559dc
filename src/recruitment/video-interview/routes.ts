import type { Id } from '../../services/request/sent';

export const TRouterNameEnum_VideoInterview = {
  VideoInterview: 'VideoInterview',
  VideoInterviewRecordInfo: 'VideoInterviewRecordInfo',
} as const;

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    VideoInterview: { relativeClueId?: Id } | undefined;
    VideoInterviewRecordInfo: { id: Id; callBack?: (saved: true) => void };
  }
}
