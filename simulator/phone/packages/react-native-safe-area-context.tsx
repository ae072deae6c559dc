import { createContext, useContext, type ReactNode } from 'react';
import { Dimensions, useWindowDimensions, View, type ViewProps } from 'react-native';
import { insetsOfPhone } from '../iphones';
import { useClock } from '../Modal';

function frameOfPhone() {
  const { width, height } = Dimensions.get('window');
  return { x: 0, y: 0, width, height };
}

export const SafeAreaInsetsContext = createContext<ReturnType<typeof insetsOfPhone> | null>(null);
export const SafeAreaFrameContext = createContext<ReturnType<typeof frameOfPhone> | null>(null);

export const useSafeAreaInsets = () => useContext(SafeAreaInsetsContext) ?? insetsOfPhone();
export const useSafeAreaFrame = () => useContext(SafeAreaFrameContext) ?? frameOfPhone();
export const initialWindowMetrics = { insets: insetsOfPhone(), frame: frameOfPhone() };

interface ProviderProps extends ViewProps {
  initialMetrics?: object | null;
  children?: ReactNode;
}

/** As in no window, where a host may load the module ahead: no edges to begin with. */
export function SafeAreaProvider({ initialMetrics, children, style }: ProviderProps) {
  const { width, height } = useWindowDimensions();
  const clock = useClock();
  if (!initialMetrics) return null;
  const insets = insetsOfPhone();
  return (
    <SafeAreaInsetsContext.Provider value={{ ...insets, top: insets.top + clock }}>
      <SafeAreaFrameContext.Provider value={{ x: 0, y: 0, width, height }}>
        <View style={[{ flex: 1 }, style]}>{children}</View>
      </SafeAreaFrameContext.Provider>
    </SafeAreaInsetsContext.Provider>
  );
}

export const SafeAreaListener = View;
export const SafeAreaView = View;
