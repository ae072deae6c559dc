import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { Id } from '../../services/request/sent';
import { MessageGotoRouteConfig } from './messageGotoRouteConfig';

/** What a message, a reminder or a push points at. */
export interface MessageLink {
  /** Page type of the routing table, as a number or its text; 0 points at nothing. */
  linkPage?: number | string | null;
  linkParam?: { id?: Id | null } | null;
}

/** Opens the screen that a message names; an unknown page type opens nothing. */
export function messageGoto(
  navigation: Pick<Navigation, 'navigate'>,
  linkPage: MessageLink['linkPage'],
  linkParam?: MessageLink['linkParam'],
): void {
  const target = MessageGotoRouteConfig.find(({ pageType }) => pageType === Number(linkPage));
  if (!target?.route) return;
  const link = target.key ? { [target.key]: linkParam ? linkParam.id : '' } : {};
  pageTool.navigateByName(navigation, target.route, { ...link, ...target.otherParam });
}
