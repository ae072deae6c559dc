import { settings } from '../../config/settings';

/**
 * Address of the hosted page that leads a visitor to a mini-program page. It is
 * shared wherever a mini-program card cannot be. The page takes `pageUrl` as it
 * stands, so only `param` is encoded.
 */
export const bridgePageAddress = (type: number, param: string, pageUrl: string): string =>
  `${settings.hosts.static}/static/pel/torvin.html?type=${type}&param=${encodeURIComponent(param)}&pageUrl=${pageUrl}`;
