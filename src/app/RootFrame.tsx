import { useLayoutEffect, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { OverlayHost } from '../look/layer/overlay';
import { learnHost } from './start/learnHost';

/** What lies around each root of the bundle. */
export function RootFrame({ children }: { children: ReactNode }) {
  useLayoutEffect(learnHost, []);
  return (
    <GestureHandlerRootView style={styles.fill}>
      <OverlayHost>{children}</OverlayHost>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
