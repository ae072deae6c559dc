import type { Id } from '../../services/request/sent';
import type { URLConfigEntry } from '../../services/routeGroup';

export const TRouterNameEnum_VideoInterview = {
  VideoInterview: 'VideoInterview',
  VideoInterviewRecordInfo: 'VideoInterviewRecordInfo',
} as const;

export const HTTP_VideoInterview = {} as const;

export const URLConfig_VideoInterview: URLConfigEntry[] = [];

declare module '../../services/routeGroup' {
  interface RouteParams {
    VideoInterview: { relativeClueId?: Id } | undefined;
    VideoInterviewRecordInfo: { id: Id; callBack?: (saved: true) => void };
  }
}
