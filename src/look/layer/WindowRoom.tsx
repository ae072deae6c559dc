import type { ReactNode } from 'react';
import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaProvider,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';
import { viewStyle } from '../viewStyle';

/*
 * On an Android phone a layer's window reaches below the clock, and from Android 15 on below the
 * system's buttons, too. An iPhone's layers know their edges themselves.
 */

/** Measures a layer's window. It takes each touch that nothing in it wants, and so holds all of the layer. */
export const WindowEdges = ({ children }: { children: ReactNode }) =>
  Platform.OS === 'android' ? (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>{children}</SafeAreaProvider>
  ) : (
    children
  );

interface WindowRoomProps {
  /** The contents bring a shade of their own, which ends where they do. */
  hasOwnShade?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What the phone leaves free of the window. */
export const WindowRoom = (props: WindowRoomProps) =>
  Platform.OS === 'android' ? <AndroidRoom {...props} /> : props.children;

function AndroidRoom({ hasOwnShade, style, children }: WindowRoomProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <>
      {hasOwnShade && (
        <>
          <View style={[styles.edge, { top: 0, height: top }]} />
          <View style={[styles.edge, { bottom: 0, height: bottom }]} />
        </>
      )}
      <View style={[StyleSheet.absoluteFill, { top, bottom }, style]} pointerEvents="box-none">
        {children}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  edge: {
    position: 'absolute',
    left: 0,
    right: 0,
    backgroundColor: viewStyle.background.black_0_6,
  },
});
