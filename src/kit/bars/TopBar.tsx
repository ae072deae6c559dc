import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { HeaderBackButton } from './headerOptions';
import { Text } from '../../look/primitives';
import { navBarToStatusBar, topBarHeight } from '../../look/device';
import { viewStyle } from '../../look/viewStyle';

interface TopBarProps {
  /** Draws the arrow back at the left. */
  onBack?: () => void;
  title?: string;
  /** Dark on white, as the stack's headers. */
  isWhite?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The bar of a screen that has no header of the stack: below the phone's status bar, in the theme colour. */
export function TopBar({ onBack, title, isWhite, style, children }: TopBarProps) {
  const color = isWhite ? viewStyle.font.color.c333 : viewStyle.font.color.white;
  return (
    <View style={[styles.bar, isWhite && styles.white, style]}>
      {onBack && <HeaderBackButton color={color} onPress={onBack} />}
      {!!title && <Text style={[viewStyle.text.page, styles.title, { color }]}>{title}</Text>}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: topBarHeight,
    paddingTop: navBarToStatusBar(),
    backgroundColor: viewStyle.font.color.main,
  },
  white: { backgroundColor: viewStyle.background.white },
  // In the middle of the screen: as far from the right as the arrow takes at the left.
  title: { flex: 1, marginRight: 54, lineHeight: viewStyle.height.bar, textAlign: 'center' },
});
