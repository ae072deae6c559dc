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
 * system's buttons and the camera, too: on a turned phone they lie at its sides. An iPhone's layers
 * know their edges themselves.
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
  const { top, bottom, left, right } = useSafeAreaInsets();
  return (
    <>
      {hasOwnShade && (
        <>
          <View style={[styles.edge, { top: 0, left: 0, right: 0, height: top }]} />
          <View style={[styles.edge, { bottom: 0, left: 0, right: 0, height: bottom }]} />
          <View style={[styles.edge, { top, bottom, left: 0, width: left }]} />
          <View style={[styles.edge, { top, bottom, right: 0, width: right }]} />
        </>
      )}
      <View style={[styles.room, { top, bottom, left, right }, style]} pointerEvents="box-none">
        {children}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  edge: { position: 'absolute', backgroundColor: viewStyle.background.black_0_6 },
  room: { position: 'absolute' },
});
