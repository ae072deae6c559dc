/*
 * Asks for one line of text and hands it over exactly as typed, with no trimming and no check of
 * its own. It takes the same props type as `InputTipsView` but works in the reverse order: a press
 * first hides the dialog and then, for 确定, calls `onSubmitText`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text, TextInput } from '../../look/primitives';
import { useLeftText } from '../../look/layer/typed';
import { viewStyle } from '../../look/viewStyle';
import type { InputDialogProps } from './createDialogs';
import { DialogLayer } from './DialogLayer';
import { PlainButtons } from './PlainButtons';

/**
 * The order matters: the press handler knows 确定 by its index 1.
 */
const BUTTONS = [{ text: '取消' }, { text: '确定' }];

/** The older kit's dialog for one short text, in the main colour. */
export function KitInputTips({
  title,
  titleStyle,
  placeholder = '请输入',
  onSubmitText,
  hideInputTips,
  text: given,
}: InputDialogProps) {
  const [text, setText] = useState(useLeftText(placeholder, given));
  return (
    <DialogLayer shade={viewStyle.background.black_0_8}>
      <View style={[styles.card, { backgroundColor: viewStyle.font.color.main }]}>
        {!!title && <Text style={[styles.title, titleStyle]}>{title}</Text>}
        <TextInput
          style={styles.input}
          value={text}
          onChangeText={setText}
          placeholder={placeholder}
        />
        <PlainButtons
          buttons={BUTTONS}
          onPress={(index) => {
            hideInputTips?.();
            // `text` is still this render's value after the hiding, so nothing typed is lost. For
            // 取消, index 0, the hiding is all.
            if (index === 1) onSubmitText?.(text);
          }}
        />
      </View>
    </DialogLayer>
  );
}

/**
 * The input's 252 is the card's 300 less the title's margin of 24 at each side.
 */
const styles = StyleSheet.create({
  card: { width: 300, alignItems: 'center', paddingTop: 24, borderRadius: 4, overflow: 'hidden' },
  title: {
    marginHorizontal: 24,
    marginBottom: 20,
    fontSize: 22,
    lineHeight: 30,
    textAlign: 'center',
    color: viewStyle.font.color.white,
  },
  input: {
    width: 252,
    height: 40,
    marginBottom: 24,
    paddingHorizontal: 12,
    borderRadius: 4,
    fontSize: 14,
    color: viewStyle.font.color.c333,
    backgroundColor: viewStyle.background.white,
  },
});
