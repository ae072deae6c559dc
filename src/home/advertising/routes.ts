/*
 * Holds the back-end paths for advertisements as rows, from which the exported keys are derived
 * through keysOf.
 */
import { keysOf, urlRow } from '../../services/urlTable';

export const URLConfig_PublicModules = [
  urlRow('queryAdvInfo', '/b/toolad/queryPageList', '查询列表'),
  urlRow('recordAdvClickSize', '/b/toolad/click', '记录广告点击量'),
  urlRow('recordAdvShareSize', '/b/toolad/share', '记录广告分享量'),
];

export const HTTP_PublicModules = keysOf(URLConfig_PublicModules);
