import type { Navigation } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { MessageGotoRouteConfig } from './messageGotoRouteConfig';

/** Opens the screen that a push or site message names; an unknown page type opens nothing. */
export function messageGoto(
  navigation: Pick<Navigation, 'navigate'>,
  linkPage: number | string,
  linkParam?: { id?: string | number },
): void {
  const target = MessageGotoRouteConfig.find(
    ({ pageType }) => String(pageType) === String(linkPage),
  );
  if (!target?.route) return;
  pageTool.navigate(
    navigation,
    target.route,
    target.key ? { [target.key]: linkParam?.id ?? '' } : undefined,
  );
}
