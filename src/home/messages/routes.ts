import { ROUTE_CURRENT_PAGE, type URLConfigEntry } from '../../services/routeGroup';

export const TRouterNameEnum_Message = {
  message: 'message',
  Remind: 'Remind',
} as const;

export const HTTP_Message = {
  queryRemindMessageList: 'queryRemindMessageList',
  queryMessageList: 'queryMessageList',
  queryRemidHintSize: 'queryRemidHintSize',
} as const;

export const URLConfig_Message: URLConfigEntry[] = [
  {
    name: HTTP_Message.queryRemindMessageList,
    config: {
      route: ROUTE_CURRENT_PAGE,
      desc: '查询待办提醒列表',
      url: '/b/taskremind/queryPageList',
    },
  },
  {
    name: HTTP_Message.queryMessageList,
    config: {
      route: ROUTE_CURRENT_PAGE,
      desc: '查询消息列表',
      url: '/core/sitemessage/queryPageList',
    },
  },
  {
    name: HTTP_Message.queryRemidHintSize,
    config: {
      route: ROUTE_CURRENT_PAGE,
      desc: '查询待办提醒数量',
      url: '/b/taskremind/queryCount',
    },
  },
];

declare module '../../services/routeGroup' {
  interface RouteParams {
    message: undefined;
    Remind: undefined;
  }
}
