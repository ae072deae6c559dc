import { keysOf, urlRow } from '../../services/urlTable';

/** The workbench is a tab of `Home` and has no stack screens. */
export const TRouterNameEnum_Workspace = {} as const;

export const URLConfig_Workspace = [
  urlRow(
    'queryWorkspaceContractMessageInfo',
    '/b/contract/countIndexStatistics',
    '查询工作合同统计信息',
    'workSpace',
  ),
];

export const HTTP_Workspace = keysOf(URLConfig_Workspace);
