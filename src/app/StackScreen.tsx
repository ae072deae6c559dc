import { useFocusEffect } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { useCallback, type ReactNode } from 'react';
import { Platform, StyleSheet, type ViewStyle } from 'react-native';
import { tellHost } from '../services/host/hostCall';
import { goBack } from '../services/navigation/navigation';
import { ScreenBoundary } from './ScreenBoundary';

interface StackScreenProps {
  navigation: { goBack(): void; canGoBack(): boolean };
  options: StackNavigationOptions;
  children: ReactNode;
}

/** What lies around every screen of the stack. */
export function StackScreen({ navigation, options, children }: StackScreenProps) {
  const color = StyleSheet.flatten(options.headerStyle as ViewStyle).backgroundColor;
  // The host's title bar keeps the colour that the last screen gave it.
  useFocusEffect(
    useCallback(() => {
      if (Platform.OS === 'android') tellHost('util', 'setTitleBarBgColor', { color });
    }, [color]),
  );
  const hasWayBack = Platform.OS === 'android' || navigation.canGoBack();
  return (
    <ScreenBoundary goBack={hasWayBack ? () => goBack(navigation) : undefined}>
      {children}
    </ScreenBoundary>
  );
}
