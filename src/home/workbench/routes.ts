import { urlRow } from '../../services/urlTable';

export const URLConfig_Workspace = [
  urlRow(
    'queryWorkspaceContractMessageInfo',
    '/b/contract/countIndexStatistics',
    '查询工作合同统计信息',
    'workSpace',
  ),
];
