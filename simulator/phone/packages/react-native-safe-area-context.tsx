import { createContext, useContext, type ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { device, isHaveCatHeader, navBarToStatusBar } from '../../../src/look/device';

/** The edges that the simulated phone covers itself: an iPhone's status bar and home bar. */
const insetsOfPhone = () => ({
  top: navBarToStatusBar(),
  bottom: isHaveCatHeader() ? 34 : 0,
  left: 0,
  right: 0,
});
const frameOfPhone = () => ({ x: 0, y: 0, ...device });

export const SafeAreaInsetsContext = createContext<ReturnType<typeof insetsOfPhone> | null>(null);
export const SafeAreaFrameContext = createContext<ReturnType<typeof frameOfPhone> | null>(null);

export const useSafeAreaInsets = () => useContext(SafeAreaInsetsContext) ?? insetsOfPhone();
export const useSafeAreaFrame = () => useContext(SafeAreaFrameContext) ?? frameOfPhone();
export const initialWindowMetrics = null;

export function SafeAreaProvider({ children, style }: ViewProps & { children?: ReactNode }) {
  return (
    <SafeAreaInsetsContext.Provider value={insetsOfPhone()}>
      <SafeAreaFrameContext.Provider value={frameOfPhone()}>
        <View style={[{ flex: 1 }, style]}>{children}</View>
      </SafeAreaFrameContext.Provider>
    </SafeAreaInsetsContext.Provider>
  );
}

export const SafeAreaListener = View;
export const SafeAreaView = View;
