import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';

interface SearchJumpBarProps {
  placeholder?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  searchBarStyle?: StyleProp<ViewStyle>;
}

/** Looks like a search field, and opens the screen that has one. */
export const SearchJumpBar = ({
  placeholder = '请输入关键词',
  onPress,
  style,
  searchBarStyle,
}: SearchJumpBarProps) => (
  <TouchableOpacity accessibilityRole="search" style={[styles.bar, style]} onPress={onPress}>
    <View style={[styles.field, searchBarStyle]}>
      <Icon iconCode={glyphs.search} style={styles.magnifier} />
      <Text numberOfLines={1} style={styles.placeholder}>
        {placeholder}
      </Text>
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  bar: { justifyContent: 'center', height: 44 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 28,
    marginHorizontal: 10,
    paddingHorizontal: 10,
    borderRadius: 2,
    backgroundColor: viewStyle.background.black_0_1,
  },
  magnifier: { fontSize: 18, color: viewStyle.font.color.c999 },
  placeholder: { flex: 1, fontSize: 12, color: viewStyle.font.color.c999 },
});
