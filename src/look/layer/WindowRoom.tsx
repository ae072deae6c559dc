import type { ReactNode } from 'react';
import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaProvider,
  SafeAreaView,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';
import { viewStyle } from '../viewStyle';

interface WindowRoomProps {
  /** The contents bring a shade of their own, which ends where they do. */
  hasOwnShade?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * What an Android phone leaves free of a layer's window: it reaches below the clock, and from
 * Android 15 on below the system's buttons, too. An iPhone's layers know their edges themselves.
 */
export const WindowRoom = ({ hasOwnShade, style, children }: WindowRoomProps) =>
  Platform.OS === 'android' ? (
    <SafeAreaProvider
      initialMetrics={initialWindowMetrics}
      style={styles.whole}
      pointerEvents="box-none"
    >
      {hasOwnShade && <ShadedEdges />}
      <SafeAreaView
        edges={['top', 'bottom']}
        style={[styles.whole, style]}
        pointerEvents="box-none"
      >
        {children}
      </SafeAreaView>
    </SafeAreaProvider>
  ) : (
    children
  );

function ShadedEdges() {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <>
      <View style={[styles.edge, { top: 0, height: top }]} />
      <View style={[styles.edge, { bottom: 0, height: bottom }]} />
    </>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1, alignSelf: 'stretch' },
  edge: {
    position: 'absolute',
    left: 0,
    right: 0,
    backgroundColor: viewStyle.background.black_0_6,
  },
});
