import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { INSET } from '../form/formLook';
import { Text, TouchableOpacity } from '../primitives';
import { defaultStyle } from '../theme/defaultStyle';
import { viewStyle } from '../theme/viewStyle';

export interface PageButton {
  text: string;
  click?: () => void;
  /** Colour of the text, and of the outline of the first of several. Never a fill. */
  color?: string;
  btnStyle?: StyleProp<ViewStyle>;
}

export interface PublicPageBtnProps {
  btnConfig: PageButton[];
  needWhiteBg?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The button bar at the foot of a page. The first of several buttons is outlined. */
export function PublicPageBtn({ btnConfig, needWhiteBg = false, style }: PublicPageBtnProps) {
  const backgroundColor = needWhiteBg ? '#FFFFFF' : 'transparent';
  return (
    <View style={[styles.bar, { backgroundColor }, style]}>
      {btnConfig.map(({ text, click, color, btnStyle }, index) => {
        const isOutlined = btnConfig.length > 1 && index === 0;
        const textColor = color ?? (isOutlined ? viewStyle.font.color.main : '#FFFFFF');
        const look = isOutlined ? { borderColor: textColor } : styles.filled;
        return (
          <TouchableOpacity
            key={index}
            accessibilityRole="button"
            style={[styles.button, look, btnStyle]}
            onPress={() => click?.()}
          >
            <Text numberOfLines={1} style={[styles.text, { color: textColor }]}>
              {text}
            </Text>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: 13,
    paddingTop: 8,
    paddingHorizontal: INSET,
    paddingBottom: 8 + defaultStyle.bottomSafeHeight,
  },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: 40,
    paddingHorizontal: 8,
    // The filled ones have an invisible border too: else they came out narrower.
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 20,
  },
  filled: { backgroundColor: viewStyle.background.main },
  text: { fontSize: 16, fontWeight: '600' },
});
