import { ROUTE_CURRENT_PAGE, type URLConfigEntry } from '../../services/routeGroup';

export const HTTP_PublicModules = {
  queryAdvInfo: 'queryAdvInfo',
  recordAdvClickSize: 'recordAdvClickSize',
  recordAdvShareSize: 'recordAdvShareSize',
} as const;

export const URLConfig_PublicModules: URLConfigEntry[] = [
  {
    name: HTTP_PublicModules.queryAdvInfo,
    config: { route: ROUTE_CURRENT_PAGE, desc: '查询列表', url: '/b/toolad/queryPageList' },
  },
  {
    name: HTTP_PublicModules.recordAdvClickSize,
    config: { route: ROUTE_CURRENT_PAGE, desc: '记录广告点击量', url: '/b/toolad/click' },
  },
  {
    name: HTTP_PublicModules.recordAdvShareSize,
    config: { route: ROUTE_CURRENT_PAGE, desc: '记录广告分享量', url: '/b/toolad/share' },
  },
];
