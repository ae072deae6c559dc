import {
  DefaultTheme,
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import {
  createStackNavigator,
  TransitionPresets,
  type StackNavigationOptions,
} from '@react-navigation/stack';
import { useCallback, useLayoutEffect, useMemo, useState } from 'react';
import { Platform } from 'react-native';
import { viewStyle } from '../look/viewStyle';
import { headerOptions } from '../kit/bars/headerOptions';
import { goBack } from '../services/navigation/navigation';
import {
  changeInstance,
  leaveBackKeyToFront,
  tellWatchers,
  useInstance,
} from '../look/layer/instances';
import type { RouterStackScreenItem } from '../services/navigation/routeGroup';
import { androidSlide } from './androidSlide';
import { framed } from './framed';
import { navigationScreens } from './screenList';
import { StackScreen } from './StackScreen';
// Follows the stacks before a screen does: what is taken up again there may use it.
import '../services/navigation/navigationRef';

/** Evaluated on its first visit, as the rows of the screen list are. */
const HOME = {
  isForAll: true,
  get component() {
    return require('./Home').Home;
  },
} as const;

const Stack = createStackNavigator<ParamListBase>();

interface RouterMapProps {
  /** The first route. */
  initial: string;
  /** The route that the host asked for: on iOS that of a deep link, which opens above the first one. */
  launched: string;
  /** Its parameters. No other screen may take its record's id for its own. */
  param: Record<string, unknown>;
}

function optionsOf({ options }: RouterStackScreenItem, params = {}): StackNavigationOptions {
  if (!('title' in options)) return { headerShown: false };
  const { title } = options;
  return { title: typeof title === 'function' ? title(params) : title };
}

function containerTheme(initial: string) {
  if (Platform.OS !== 'android') return DefaultTheme;
  // The host's view shows through wherever a screen draws no background.
  const background =
    initial === 'androidPreLoadInitPage'
      ? viewStyle.background.default
      : viewStyle.background.white_0;
  return { ...DefaultTheme, colors: { ...DefaultTheme.colors, background } };
}

/** The one stack over every screen of the module. */
export function RouterMap({ initial, launched, param }: RouterMapProps) {
  // Later draws of the root choose a route again, but the stack keeps its own state.
  const [first] = useState(initial);
  const [asked, setAsked] = useState<string | undefined>(launched);
  // Whoever opens the same screen later has parameters of his own.
  const instance = useInstance()!;
  const takeNote = () => {
    const routes = instance.container?.getRootState()?.routes;
    if (routes?.some(({ name }) => name === asked)) setAsked(undefined);
    tellWatchers();
  };
  const begin = () => {
    leaveBackKeyToFront(instance);
    takeNote();
  };
  // The toolkit gives it anew at every drawing, and takes it away for a moment, which ends no stack.
  const hold = useCallback(
    (container: NavigationContainerRef<ParamListBase> | null) => {
      if (container) changeInstance(instance, { container });
    },
    [instance],
  );
  useLayoutEffect(() => () => changeInstance(instance, { container: null }), [instance]);
  const theme = useMemo(() => containerTheme(first), [first]);
  const transition = Platform.OS === 'android' ? androidSlide : TransitionPresets.SlideFromRightIOS;
  return (
    <NavigationContainer
      ref={hold}
      theme={theme}
      documentTitle={{ enabled: false }}
      onReady={begin}
      onStateChange={takeNote}
    >
      <Stack.Navigator
        initialRouteName={first}
        screenLayout={(screen) => <StackScreen {...screen} />}
        screenOptions={({ navigation }) => ({
          ...transition,
          ...headerOptions(() => goBack(navigation)),
          // A browser lets a page outgrow the screen, and then no list in it scrolls.
          cardStyle: { flex: 1 },
        })}
      >
        {navigationScreens.map((item) => (
          <Stack.Screen
            key={item.name}
            name={item.name}
            getComponent={() => framed(item)}
            options={({ route }) => optionsOf(item, route.params)}
            initialParams={{ ...(item.name === asked && param), ...item.initialParams }}
          />
        ))}
        <Stack.Screen
          name="Home"
          getComponent={() => framed(HOME)}
          options={{ headerShown: false }}
        />
        <Stack.Screen
          name="androidPreLoadInitPage"
          getComponent={() => require('./PreloadPage').PreloadPage}
          options={{ headerShown: false }}
        />
      </Stack.Navigator>
    </NavigationContainer>
  );
}
