import type { StackNavigationOptions } from '@react-navigation/stack';
import { Platform, StyleSheet } from 'react-native';
import { Icon } from '../kit/Icon';
import { TouchableOpacity } from '../kit/primitives';
import { glyphs } from '../kit/theme/glyphs';

function HeaderBackButton({ color, onPress }: { color: string; onPress: () => void }) {
  return (
    <TouchableOpacity
      style={styles.back}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel="返回"
    >
      <Icon iconCode={glyphs.back} style={{ fontSize: 25, color }} />
    </TouchableOpacity>
  );
}

/** The header of every stack screen, in the given colours. */
export function headerOptions(
  backgroundColor: string,
  tintColor: string,
  onBack: () => void,
): StackNavigationOptions {
  const isAndroid = Platform.OS === 'android';
  return {
    headerStyle: {
      backgroundColor,
      elevation: 0,
      shadowOpacity: 0,
      borderBottomWidth: 0,
      ...(isAndroid && { height: 44 }),
    },
    // The Android host draws the status bar itself.
    ...(isAndroid && { headerStatusBarHeight: 0 }),
    headerTintColor: tintColor,
    headerTitleAlign: 'center',
    headerTitleAllowFontScaling: false,
    headerTitleStyle: { fontSize: 18, fontWeight: 'bold' },
    headerLeft: () => <HeaderBackButton color={tintColor} onPress={onBack} />,
  };
}

const styles = StyleSheet.create({
  back: { width: 44, height: 44, marginLeft: 10, justifyContent: 'center' },
});
