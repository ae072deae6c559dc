/*
 * Lays buttons of equal width in one row and reports a press by its position alone; what follows
 * is up to the card that passes `onPress`.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';

interface PlainButtonsProps {
  /**
   * The texts must differ within a row, since they serve as the React keys.
   */
  buttons: { text: string; btnStyle?: StyleProp<ViewStyle>; textStyle?: StyleProp<TextStyle> }[];
  onPress: (index: number) => void;
}

/** The buttons along the foot of a card in the main colour. */
export function PlainButtons({ buttons, onPress }: PlainButtonsProps) {
  return (
    <View style={styles.row}>
      {buttons.map(({ text, btnStyle, textStyle }, index) => (
        <TouchableOpacity
          key={text}
          accessibilityRole="button"
          style={[styles.button, btnStyle]}
          onPress={() => onPress(index)}
        >
          <Text style={[styles.label, textStyle]} numberOfLines={1}>
            {text}
          </Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

/**
 * `alignSelf` spans the row over a card that centres its children, and the hairline gap lets the
 * card's colour through as a dividing line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'stretch', height: 50, gap: StyleSheet.hairlineWidth },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: viewStyle.background.black_0_1,
  },
  label: { fontSize: 18, color: viewStyle.font.color.white },
});
