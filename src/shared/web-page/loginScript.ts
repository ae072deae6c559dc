import { myToken } from '../../services/session';
import { ownPageOrigins } from './ownPages';

/**
 * Gives a page the login as its global `token`, if it is one of the system's
 * own. The script compares the origin where it runs: only there is it certain
 * which page a redirect has led to, and over which scheme. It calls nothing that
 * a page could have replaced.
 */
export function loginScript(): string {
  const isOwn = ownPageOrigins().map((origin) => `location.origin === ${JSON.stringify(origin)}`);
  const token = JSON.stringify(myToken());
  return `if (${isOwn.join(' || ') || false}) window.token = ${token}; true`;
}
