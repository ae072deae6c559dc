/*
 * Draws a number between a minus and a plus, as plain text or as a field to type in. `useCount`
 * holds the count and its bounds; the parts here show what it returns and hand taps and typed text
 * back to it. Each change of the count runs back through the hook to `chooseValue`, so the owner
 * hears of it without holding the count.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs, type Glyph } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { wholeNumber } from '../form/items/inputText';
import { TextBox } from '../form/items/TextBox';
import { useCount, type CountProps } from './useCount';

export interface InlineAddSubtractChooseBtnProps extends CountProps {
  /** Lets the number be typed. */
  needInput?: boolean;
  /**
   * Stands after the box unless it is empty, and is also given to `wholeNumber` with the typed
   * text.
   */
  unitText?: string;
  /** What is counted, for a screen reader. */
  label?: string;
}

/** A counter: minus, number, plus. It keeps the count itself. */
export function InlineAddSubtractChooseBtn({
  needInput = false,
  unitText,
  label = '数量',
  ...props
}: InlineAddSubtractChooseBtnProps) {
  // A typed count may lie outside the bounds until the next step brings it back. With a `min` of
  // 20 and 15 typed, minus is disabled, as 15 is not above 20, and plus gives 20, not 16.
  const counter = useCount(props);
  return (
    <View style={styles.row}>
      <View style={styles.box}>
        <StepButton
          label="减少"
          of={label}
          iconCode={glyphs.minus}
          enabled={counter.canLower}
          onPress={() => counter.step(-1)}
        />
        <View style={styles.middle}>
          {needInput ? (
            <TextBox
              accessibilityLabel={label}
              style={styles.input}
              value={counter.text}
              keyboardType="numeric"
              accept={(typed) => wholeNumber(typed, unitText)}
              onChangeText={counter.type}
              onBlur={counter.endTyping}
            />
          ) : (
            <Text accessibilityLabel={`${label} ${counter.count}`} style={styles.number}>
              {counter.count}
            </Text>
          )}
        </View>
        <StepButton
          label="增加"
          of={label}
          iconCode={glyphs.plus}
          enabled={counter.canRaise}
          onPress={() => counter.step(1)}
        />
      </View>
      {!!unitText && <Text style={styles.unit}>{unitText}</Text>}
    </View>
  );
}

interface StepButtonProps {
  label: string;
  of: string;
  iconCode: Glyph;
  /**
   * False at a bound: the button then goes grey and takes no press, so `onPress` needs no check of
   * its own.
   */
  enabled: boolean;
  onPress: () => void;
}

function StepButton({ label, of, iconCode, enabled, onPress }: StepButtonProps) {
  const color = enabled ? viewStyle.font.color.main : viewStyle.font.color.cccc;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityHint={of}
      disabled={!enabled}
      hitSlop={{ top: 8, bottom: 8 }}
      style={styles.step}
      onPress={onPress}
    >
      <Icon iconCode={iconCode} style={{ fontSize: 16, color }} />
    </TouchableOpacity>
  );
}

/**
 * Shared by the box and its middle. The middle sets its top and bottom widths back to 0 after the
 * spread, else the line would be drawn double there; its left and right lines part the number from
 * the buttons.
 */
const hairline = { borderColor: viewStyle.grey.frame, borderWidth: StyleSheet.hairlineWidth };

const { black, c999 } = viewStyle.font.color;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { ...hairline, flexDirection: 'row', minHeight: 30, borderRadius: 2 },
  step: { width: 32, alignItems: 'center', justifyContent: 'center' },
  middle: {
    ...hairline,
    borderTopWidth: 0,
    borderBottomWidth: 0,
    justifyContent: 'center',
    minWidth: 40,
    paddingHorizontal: 4,
  },
  number: { fontSize: 16, color: black, textAlign: 'center' },
  input: { width: 40, fontSize: 16, color: black, textAlign: 'center' },
  unit: { marginLeft: 6, fontSize: 12, color: c999 },
});
