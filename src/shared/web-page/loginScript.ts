import { useLoad } from '../../kit/loading/useLoad';
import { fetchMissingToken } from '../../services/request/request';
import { myToken } from '../../services/login/session';
import { ARTICLE_FILE, isArticlePage, isOwnPage, ownPageOrigins } from './ownPages';

const getsLogin = (opened: string) => isOwnPage(opened) && !isArticlePage(opened);

/**
 * Gives a page the login as its global `token`, if it is one of the system's
 * own, and so was the one that was opened: another may lead wherever it likes. An
 * article's page never gets it, nor does what it leads to. The script compares the
 * place where it runs: only there is it certain which page a redirect has led to,
 * and over which scheme. It calls nothing that a page could have replaced.
 */
export function loginScript(opened: string): string {
  if (!getsLogin(opened)) return 'true';
  const isOwn = ownPageOrigins().map((origin) => `location.origin === ${JSON.stringify(origin)}`);
  // A path with a "%" may name an article's page in another writing.
  return `if (${isOwn.join(' || ') || false}) {
    let file = '', isOther = true;
    for (let at = 0, path = location.pathname; path[at]; at++) {
      file = path[at] === '/' ? '' : file + path[at];
      if (path[at] === '%' || file === ${JSON.stringify(ARTICLE_FILE)}) isOther = false;
    }
    if (isOther) window.token = ${JSON.stringify(myToken())};
  } true`;
}

/**
 * The same for a page that is shown before anything was asked. Nothing while an
 * Android host that has loaded the module ahead is asked who is signed in by now.
 */
export function useLoginScript(opened: string): string | undefined {
  const isAsked = getsLogin(opened);
  const { state } = useLoad(fetchMissingToken, isAsked && [], { quiet: true, once: true });
  return isAsked && state === 'loading' ? undefined : loginScript(opened);
}
