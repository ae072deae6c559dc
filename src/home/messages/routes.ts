import { urlRow } from '../../services/urlTable';

export const TRouterNameEnum_Message = {
  message: 'message',
  Remind: 'Remind',
} as const;

export const URLConfig_Message = [
  urlRow('queryRemindMessageList', '/b/taskremind/queryPageList', '查询待办提醒列表'),
  urlRow('queryMessageList', '/core/sitemessage/queryPageList', '查询消息列表'),
  urlRow('queryRemidHintSize', '/b/taskremind/queryCount', '查询待办提醒数量'),
];

declare module '../../services/routeGroup' {
  interface RouteParams {
    message: undefined;
    Remind: undefined;
  }
}
