import { createContext, useContext, type ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { Dimensions } from 'react-native';
import { insetsOfPhone } from '../iphones';

const frameOfPhone = () => ({ x: 0, y: 0, ...Dimensions.get('window') });

export const SafeAreaInsetsContext = createContext<ReturnType<typeof insetsOfPhone> | null>(null);
export const SafeAreaFrameContext = createContext<ReturnType<typeof frameOfPhone> | null>(null);

export const useSafeAreaInsets = () => useContext(SafeAreaInsetsContext) ?? insetsOfPhone();
export const useSafeAreaFrame = () => useContext(SafeAreaFrameContext) ?? frameOfPhone();
export const initialWindowMetrics = { insets: insetsOfPhone(), frame: frameOfPhone() };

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
