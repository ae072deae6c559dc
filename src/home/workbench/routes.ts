import type { URLConfigEntry } from '../../services/routeGroup';

/** The workbench is a tab of `Home` and has no stack screens. */
export const TRouterNameEnum_Workspace = {} as const;

export const HTTP_Workspace = {
  queryWorkspaceContractMessageInfo: 'queryWorkspaceContractMessageInfo',
} as const;

export const URLConfig_Workspace: URLConfigEntry[] = [
  {
    name: HTTP_Workspace.queryWorkspaceContractMessageInfo,
    config: {
      route: 'workSpace',
      desc: '查询工作合同统计信息',
      url: '/b/contract/countIndexStatistics',
    },
  },
];
