import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Image } from '../look/primitives';
import { bottomSafeHeight } from '../look/device';
import { viewStyle } from '../look/viewStyle';
import { useNavigatorBgColor } from '../kit/bars/useNavigatorBgColor';
import { globalValueConfig } from '../services/login/globalValueConfig';
import { settings } from '../config/settings';
import { umeng } from '../services/nativeAPI/umeng';
import type { ScreenProps } from '../services/navigation/navigation';
import { outside } from '../services/navigation/outside';
import { pageTool } from '../services/publicTool/pageTool';
import { framed } from './framed';
import { homeTabs } from './homeTabs';
import { ScreenBoundary } from './ScreenBoundary';

const Tabs = createBottomTabNavigator<ParamListBase>();
const TAB_BAR_HEIGHT = 54;

/** An iOS deep link opens above every new `Home`. */
function useDeepLink() {
  useEffect(() => {
    const link = globalValueConfig.schemeInfo;
    if (link?.route) pageTool.navigateByName(outside, link.route, { id: link.id });
  }, []);
}

export function Home({ navigation }: ScreenProps<'Home'>) {
  useDeepLink();
  const [isWhite, setWhite] = useState(false);
  const { main, white, c333 } = viewStyle.font.color;
  useNavigatorBgColor(navigation, isWhite ? white : main, isWhite ? c333 : white);
  return (
    <Tabs.Navigator
      screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}
      screenOptions={{
        headerShown: false,
        // A window that shrinks for the keyboard has no room for it.
        tabBarHideOnKeyboard: true,
        tabBarAllowFontScaling: false,
        tabBarActiveTintColor: viewStyle.font.color.main,
        tabBarInactiveTintColor: viewStyle.font.color.c333,
        tabBarActiveBackgroundColor: viewStyle.background.white,
        tabBarInactiveBackgroundColor: viewStyle.background.white,
        tabBarStyle: {
          backgroundColor: viewStyle.background.white,
          height: TAB_BAR_HEIGHT + bottomSafeHeight,
        },
        tabBarLabelStyle: { fontSize: 11, lineHeight: 16 },
      }}
    >
      {homeTabs.map((tab) => (
        <Tabs.Screen
          key={tab.name}
          name={tab.name}
          getComponent={() => framed(tab)}
          listeners={{
            focus: () => setWhite(!!tab.isWhite),
            tabPress: () => {
              if (tab.pressEvent) umeng.onEventWithMap(tab.pressEvent, {});
            },
          }}
          options={{
            title: tab.title(),
            tabBarIcon: ({ focused }) => (
              <Image
                source={{
                  uri: `${settings.hosts.image}/queloresource/appimage/${tab.icon}${focused ? 'select' : 'normal'}.png`,
                }}
                style={{ width: 24, height: 24 }}
              />
            ),
          }}
        />
      ))}
    </Tabs.Navigator>
  );
}
