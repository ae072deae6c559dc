/*
 * Draws a dialog's buttons as one row of equal widths and runs a press in two steps: the row's
 * `onPress`, then the button's own `clickCallback`. `AlertTipsCard` passes its `close` as the
 * first, while the dialogs that take their row from `cancelAndOk` put all they do into the second.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { AlertTipsButton } from '../../services/feedback/dialogConfigs';

interface RoundedButtonsProps {
  /**
   * The texts must differ within a row, as they are the React keys.
   */
  buttons: AlertTipsButton[];
  /** Comes before what a button does itself. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The buttons of a dialog, side by side: of several, the first is the quiet one. */
export function RoundedButtons({ buttons, onPress, style }: RoundedButtonsProps) {
  return (
    <View style={[styles.row, style]}>
      {buttons.map((button, index) => {
        // A lone button stays filled; of 取消 and 确定, only 取消 at index 0 gets the outlined look.
        const isQuiet = index === 0 && buttons.length > 1;
        return (
          <TouchableOpacity
            key={button.text}
            accessibilityRole="button"
            isFinal
            style={[styles.button, isQuiet && styles.quietButton, button.btnStyle]}
            onPress={() => {
              // A card is thus closed before the button's own work starts, which may then open the
              // next one.
              onPress?.();
              button.clickCallback?.();
            }}
          >
            <Text
              style={[styles.label, isQuiet && styles.quietLabel, button.textStyle]}
              numberOfLines={1}
              adjustsFontSizeToFit
            >
              {button.text}
            </Text>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

/** The row of a dialog that asks for something. */
export const cancelAndOk = (onCancel?: () => void, onOk?: () => void): AlertTipsButton[] => [
  { text: '取消', clickCallback: onCancel },
  { text: '确定', clickCallback: onOk },
];

const main = viewStyle.font.color.main;

/**
 * Radius 20 is half the row's height of 40, which makes the ends round. `quietButton` drops the
 * fill but keeps the border in `main`.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, height: 40 },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: main,
    backgroundColor: main,
  },
  quietButton: { backgroundColor: 'transparent' },
  label: { fontSize: 18, color: viewStyle.font.color.white },
  quietLabel: { color: main },
});
