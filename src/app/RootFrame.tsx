import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { OverlayHost } from '../look/layer/overlay';

/** What lies around each root of the bundle. */
export const RootFrame = ({ children }: { children: ReactNode }) => (
  <GestureHandlerRootView style={styles.fill}>
    <OverlayHost>{children}</OverlayHost>
  </GestureHandlerRootView>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
