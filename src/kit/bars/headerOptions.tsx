import type { StackNavigationOptions } from '@react-navigation/stack';
import { Platform, StyleSheet } from 'react-native';
import { Icon } from '../../look/Icon';
import { TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';

export function HeaderBackButton({ color, onPress }: { color?: string; onPress: () => void }) {
  return (
    <TouchableOpacity
      style={styles.back}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel="返回"
      partOf="way back"
    >
      <Icon iconCode={glyphs.back} style={{ fontSize: 25, color }} />
    </TouchableOpacity>
  );
}

/** A header's colours: the options that a screen changes when it is not white. */
export const headerColors = (backgroundColor: string, tintColor: string) => ({
  headerStyle: {
    backgroundColor,
    elevation: 0,
    shadowOpacity: 0,
    borderBottomWidth: 0,
    ...(Platform.OS === 'android' && { height: 44 }),
  },
  headerTintColor: tintColor,
});

/** The back arrow at a header's left, in the colour of its title. */
export const backArrow = (onPress: () => void): StackNavigationOptions => ({
  headerLeft: ({ tintColor }) => <HeaderBackButton color={tintColor} onPress={onPress} />,
});

/** A whole header, also for a stack that has none of these options itself. */
export const coloredHeader = (
  backgroundColor: string,
  tintColor: string,
  onBack: () => void,
): StackNavigationOptions => ({
  ...headerColors(backgroundColor, tintColor),
  ...backArrow(onBack),
  // The Android host draws the status bar itself.
  ...(Platform.OS === 'android' && { headerStatusBarHeight: 0 }),
  headerTitleAlign: 'center',
  // Else an iPhone keeps room for the name of the screen before, which never shows.
  headerBackButtonDisplayMode: 'minimal',
});

/** The header of every stack screen. */
export const headerOptions = (onBack: () => void): StackNavigationOptions => ({
  ...coloredHeader(viewStyle.font.color.white, viewStyle.font.color.c333, onBack),
  headerTitleAllowFontScaling: false,
  headerTitleStyle: { fontSize: 18, fontWeight: 'bold' },
});

const styles = StyleSheet.create({
  back: { width: 44, height: 44, marginLeft: 10, justifyContent: 'center' },
});
