import { useLoad } from '../../kit/useLoad';
import { fetchMissingToken } from '../../services/request/request';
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

/**
 * The same for a page that is shown before anything was asked. Nothing while an
 * Android host that has loaded the module ahead is asked who is signed in by now.
 */
export function useLoginScript(): string | undefined {
  const { state } = useLoad(fetchMissingToken, [], { quiet: true, once: true });
  return state === 'loading' ? undefined : loginScript();
}
