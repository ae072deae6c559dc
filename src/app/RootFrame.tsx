import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { OverlayHost } from '../look/layer/overlay';

/** What lies around each root of the bundle. */
export const RootFrame = ({ children }: { children: ReactNode }) => (
  <GestureHandlerRootView style={styles.fill}>
    <SafeAreaProvider>
      <OverlayHost>{children}</OverlayHost>
    </SafeAreaProvider>
  </GestureHandlerRootView>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
