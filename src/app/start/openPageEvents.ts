import { useEffect } from 'react';
import {
  awaitingInstance,
  bringForward,
  frontOwn,
  pageInFront,
  useInstance,
  type Instance,
} from '../../look/layer/instances';
import { hostModule } from '../../services/host/hostCall';
import { onHostEvent, type HostEvents } from '../../services/host/hostEvents';
import { tellRouteDrawn } from '../../services/nativeAPI/hostPages';
import { navigateReset } from '../../services/navigation/navigation';
import { navigationRef } from '../../services/navigation/navigationRef';
import { outside } from '../../services/navigation/outside';
import { doubtToken } from '../../services/login/session';
import { HOME_TABS } from '../../services/publicTool/pageTool';
import { beforeLosing } from '../../services/navigation/unsaved';
import { withoutNulls } from '../../services/values/withoutNulls';
import { navigationRouters } from '../screenList';
import { knownRoute, replaceCertificate, type RouteChoice } from './firstRoute';
import { followUser } from './formerPages';
import type { LaunchProperties } from './launch';

type OpenPageEvent = HostEvents['openPage'];

/** What the host calls a page may be a tab of `Home` that is no screen of the stack. */
function pageOf(event: OpenPageEvent, companyId?: string): RouteChoice {
  // A host may name what it does not have, or forget the name.
  const { name = '', ...fields } = withoutNulls(event);
  if (HOME_TABS.includes(name) && !navigationRouters.includes(name)) {
    return { route: 'Home', params: { screen: name, params: fields } };
  }
  // Several screens have a parameter `name` of their own.
  const known = knownRoute(name);
  return replaceCertificate({ ...known, params: { ...fields, ...known.params } }, companyId);
}

function openPage(
  event: OpenPageEvent,
  own: Instance,
  user: ReturnType<typeof followUser>,
  companyId?: string,
) {
  // An instance that was loaded ahead holds nothing to which a way back could lead.
  const isReset = (event.needResetRoot ?? true) || !!frontOwn()?.isAhead;
  // Every instance hears of the event.
  if (own !== (isReset ? awaitingInstance() : frontOwn())) return;
  // Since the module was loaded ahead, another may have signed in at the host.
  doubtToken();
  const arrival = user.expect();
  const { route, params } = pageOf(event, companyId);
  // Also what is asked before the page opens is asked above this one.
  bringForward(own);
  const open = (show: () => void) => {
    show();
    arrival.page = pageInFront(own);
  };
  if (!isReset) {
    open(() => outside.navigate(route, params));
    return;
  }
  beforeLosing(() => open(() => navigateReset(navigationRef, route, params)), own);
  // The host is told also when the user is asked first: it must not keep the question covered.
  tellRouteDrawn();
}

/** Opens the pages that the Android host asks for. */
export function HostPages({ launch }: { launch: LaunchProperties }) {
  const instance = useInstance()!;
  useEffect(() => {
    if (!hostModule('extra')) return;
    tellRouteDrawn(launch.routerKey);
    const user = followUser(instance);
    const stop = onHostEvent('openPage', (event) =>
      openPage(event, instance, user, launch.appConfig?.companyId),
    );
    return () => {
      stop();
      user.end();
    };
    // This runs once for each instance: the launch properties never change during it.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [instance]);
  return null;
}
