import { useEffect, useRef, useState } from 'react';
import { Dimensions, Platform } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Image } from '../look/primitives';
import { bottomSafeHeight, isHaveCatHeader, navBarToStatusBar } from '../look/device';
import { viewStyle } from '../look/viewStyle';
import { appConfig } from '../config/appConfig';
import { globalValueConfig } from '../services/login/globalValueConfig';
import { settings } from '../config/settings';
import { tellHost } from '../services/host/hostCall';
import { tellRouteDrawn } from '../services/nativeAPI/hostPages';
import { MessageTips } from '../services/feedback/MessageTips';
import { cache } from '../services/nativeAPI/cache';
import { useOwnInstance } from '../look/layer/instances';
import { takeHostToken } from '../services/request/hostToken';
import { myToken } from '../services/login/session';
import { withoutNulls } from '../services/values/withoutNulls';
import { RouterMap } from './RouterMap';
import {
  knownRoute,
  launchedRoute,
  replaceCertificate,
  type RouteChoice,
} from './start/firstRoute';
import { hostTables, whiteBgColorModule } from './start/hostTables';
import { checkStoreReview, receivePushMessages, restoreLogin } from './start/iosStart';
import { withoutSecrets, type LaunchProperties, type TokenRecord } from './start/launch';
import { HostPages } from './start/openPageEvents';
import { takeOverLaunch } from './start/prepare';
import { leadToLogin } from './start/leadToLogin';
import { refetchWhenOld } from './start/refetchWhenOld';
import { loadForEachLogin } from './start/tokenLoads';

/** One draw of the root: the first, and one for each replaced token record. */
interface Draw extends RouteChoice {
  launched: string;
  /** The route as the host is told it: before the company's own page replaces it. */
  known: string;
}

const draws = new WeakMap<TokenRecord, Draw>();

/** The toolkit may render twice; a draw is counted once. */
function drawOf(record: TokenRecord, launch: LaunchProperties): Draw {
  const done = draws.get(record);
  if (done) return done;
  const launched = launchedRoute(launch, record);
  const known = knownRoute(launched);
  const isAndroid = Platform.OS === 'android';
  if (!isAndroid && launch.schemeRoute) {
    globalValueConfig.schemeInfo = { route: launch.schemeRoute, id: launch.schemeId };
  }
  const choice = replaceCertificate(known, isAndroid ? launch.appConfig?.companyId : undefined);
  appConfig.firstBoot += 1;
  if (isAndroid && whiteBgColorModule.includes(choice.route)) {
    appConfig.pageBgColor = appConfig.firstBoot < 2 ? viewStyle.font.color.white : 'transparent';
  }
  const draw = { ...choice, launched, known: known.route };
  draws.set(record, draw);
  console.log('首个路由', draw.route, appConfig.firstBoot, withoutSecrets(draw.params));
  return draw;
}

/** Whether the host must be asked for a token: judged by what the last instance left. */
function lacksToken(launchToken?: string | null): boolean {
  const held = myToken();
  return !held || (!!launchToken && held !== launchToken);
}

function LaunchPicture() {
  const name = isHaveCatHeader() ? 'launch_page_x.png' : 'launch_page.png';
  return (
    <Image
      source={{ uri: `${settings.hosts.image}/queloresource/appimage/${name}` }}
      style={viewStyle.device}
      resizeMode="cover"
    />
  );
}

/** Without them nothing is drawn before the phone tells its edges: to a root in no window it tells none. */
const firstMetrics = () => ({
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: navBarToStatusBar(), bottom: bottomSafeHeight, left: 0, right: 0 },
});

/** The root component: one for each instance of the module. */
export function Root(launch: LaunchProperties) {
  const [askForToken] = useState(() => {
    const lacking = lacksToken(launch.token);
    takeOverLaunch(launch);
    return lacking;
  });
  const [record, setRecord] = useState<TokenRecord>(() => ({ token: launch.token, launch: '' }));
  const isAsking = useRef(askForToken);
  const isWaiting = Platform.OS === 'ios' && record.token === undefined;
  // The login and the configuration are nothing that a screen hands on.
  const { token: _token, appConfig: _appConfig, ...asked } = launch;
  const draw = isWaiting ? undefined : drawOf(record, launch);
  useOwnInstance(draw?.route === 'androidPreLoadInitPage');

  useEffect(() => {
    if (!draw) return;
    if (Platform.OS === 'android' && !launch.initialroute && !launch.routerKey) {
      MessageTips.showTips('打开路由页面失败，请重试');
    }
    cache.sessionSet('open_page_key', draw.launched);
    if (Platform.OS !== 'android') return;
    tellRouteDrawn(draw.known);
    if (!isAsking.current && !lacksToken(launch.token)) return;
    isAsking.current = false;
    // A host that fails or lacks the operation is asked again by the first request.
    takeHostToken().catch(() => {});
  }, [draw, launch]);

  useEffect(() => {
    if (Platform.OS === 'android') {
      tellHost('extra', 'configPramToNative', hostTables());
      // eslint-disable-next-line react/set-state-in-effect
      setRecord({ token: launch.token || '', launch: '' });
      return undefined;
    }
    restoreLogin().then(setRecord);
    checkStoreReview();
    return receivePushMessages();
    // Once for each instance: the launch properties never change during it.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  useEffect(loadForEachLogin, []);
  useEffect(refetchWhenOld, []);
  useEffect(leadToLogin, []);

  return (
    <SafeAreaProvider initialMetrics={firstMetrics()}>
      {draw ? (
        <RouterMap
          initial={draw.route}
          launched={(Platform.OS === 'ios' && launch.schemeRoute) || draw.route}
          param={{ ...withoutNulls(asked), ...draw.params }}
        />
      ) : (
        <LaunchPicture />
      )}
      {Platform.OS === 'android' && <HostPages launch={launch} />}
    </SafeAreaProvider>
  );
}
