import type { URLInfo } from '../navigation/routeGroup';
import { defaultConfig } from './defaultConfig';

/** A text, or the record that `getUrl` gives for an API key. */
export type Address = string | URLInfo;

/** The full address of a path on the API host; one that begins with "http" stays. */
export function withHost(path: string): string {
  if (path.startsWith('http')) return path;
  return defaultConfig.apiHost + (path.startsWith('/') ? '' : '/') + path;
}

/** Query pairs. The back end takes a missing parameter for 0, false and the empty text. */
export function getParamsArray(params?: object | null): string[] {
  return Object.entries(params ?? {})
    .filter(([, value]) => value)
    .map(([key, value]) => `${key}=${encodeURIComponent(String(value))}`);
}

export function buildUrl(address: string, params?: object | null): string {
  const pairs = getParamsArray(params).join('&');
  if (!pairs) return address;
  return address + (address.includes('?') ? '&' : '?') + pairs;
}
