/*
 * Shows a form whose fields come from `inputConfig`, and gathers what is typed in one record keyed
 * by `filed`. The record lives above the `Layer`, so hiding the form does not empty it as long as
 * the component stays mounted. `confirm` checks the lengths, has the owner hide the form through
 * `onCancel`, and then hands the record to `onOk`, whose answer decides whether it is emptied.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Layer } from '../../look/layer/Layer';
import { Pressable, Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { MessageTips } from '../../services/feedback/MessageTips';
import { graphemesOf } from '../../services/values/graphemes';
import { TextBox } from '../form/items/TextBox';
import { DialogLayer } from './DialogLayer';
import { cancelAndOk, RoundedButtons } from './RoundedButtons';

export interface CenterInputField {
  /** Key of the value. */
  filed: string;
  /** What is asked for, after "请输入". */
  text: string;
  /**
   * Counted in graphemes on confirming. Left out, the box gets 1000 and `confirm` checks nothing.
   */
  maxLength?: number;
  /** Takes several paragraphs. */
  hasLines?: boolean;
}

interface AlertTipsCenterInputProps {
  visible: boolean;
  title?: string;
  /**
   * `filed` must differ from field to field: it is the React key and the key in the record, so two
   * alike would share one text.
   */
  inputConfig: CenterInputField[];
  /** Keeps what was typed for the next time by answering false. */
  onOk?: (values: Record<string, string>) => boolean | void;
  onCancel?: () => void;
}

/** A small form in the middle of the screen. What is typed survives a cancel, but no confirmation that is taken. */
export function AlertTipsCenterInput({
  visible,
  title,
  inputConfig,
  onOk,
  onCancel,
}: AlertTipsCenterInputProps) {
  // Holds a key only for fields that were typed in; an untouched one is missing from what `onOk`
  // gets.
  const [values, setValues] = useState<Record<string, string>>({});

  function confirm() {
    // The first field over its limit stops everything, so the form stays open with its texts. With
    // `maxLength` 11, 11 graphemes pass and 12 are refused.
    const long = inputConfig.find(
      ({ filed, maxLength }) => !!maxLength && graphemesOf(values[filed]).length > maxLength,
    );
    if (long) return MessageTips.showTips(`${long.text}最多${long.maxLength}个字`);
    onCancel?.();
    // Only an exact false keeps the texts; no answer, or no `onOk` at all, empties them.
    if (onOk?.(values) !== false) setValues({});
  }

  return (
    <Layer keepsTexts visible={visible} onClose={onCancel}>
      <DialogLayer shade={viewStyle.background.black_0_6} style={styles.room}>
        <Pressable accessibilityLabel="关闭" style={StyleSheet.absoluteFill} onPress={onCancel} />
        <View style={styles.card}>
          {!!title && (
            <Text style={styles.title} numberOfLines={1}>
              {title}
            </Text>
          )}
          {inputConfig.map(({ filed, text, maxLength = 1000, hasLines }) => (
            <TextBox
              key={filed}
              multiline={hasLines}
              textAlignVertical={hasLines ? 'top' : undefined}
              style={[styles.input, hasLines && styles.lines]}
              value={values[filed] ?? ''}
              onChangeText={(value) => setValues((held) => ({ ...held, [filed]: value }))}
              placeholder={`请输入${text}`}
              maxLength={maxLength}
            />
          ))}
          <RoundedButtons style={styles.buttons} buttons={cancelAndOk(onCancel, confirm)} />
        </View>
      </DialogLayer>
    </Layer>
  );
}

/**
 * The title's margin of -16 takes back the card's top padding, so its 52 points start at the
 * card's edge.
 */
const styles = StyleSheet.create({
  room: { alignItems: 'stretch' },
  card: {
    marginHorizontal: 40,
    paddingHorizontal: 16,
    paddingVertical: 16,
    borderRadius: 8,
    backgroundColor: viewStyle.background.white,
  },
  title: {
    height: 52,
    marginTop: -16,
    lineHeight: 52,
    fontSize: 18,
    fontWeight: 'bold',
    textAlign: 'center',
    color: viewStyle.font.color.c333,
  },
  input: {
    height: 32,
    marginBottom: 12,
    paddingHorizontal: 10,
    borderRadius: 4,
    fontSize: 14,
    color: viewStyle.font.color.c333,
    backgroundColor: viewStyle.background.F5F5F5,
  },
  lines: { height: 76, paddingVertical: 8, lineHeight: 20 },
  buttons: { marginTop: 8 },
});
