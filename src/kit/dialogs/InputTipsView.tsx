/*
 * Asks for one line of text and hands it over trimmed. The text starts from what `useLeftText`
 * gives and lives in this component. 确定 runs `submit`, which either shows a tip and leaves the
 * dialog open, or passes the text to `onSubmitText` and then hides the dialog; 取消 only hides it.
 */
import { useState } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TextInput, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { useLeftText } from '../../look/layer/typed';
import { viewStyle } from '../../look/viewStyle';
import { screenFeedback } from '../../services/feedback/feedback';
import { graphemesOf } from '../../services/values/graphemes';
import type { InputDialogProps } from './createDialogs';
import { DialogLayer } from './DialogLayer';
import { cancelAndOk, RoundedButtons } from './RoundedButtons';

/** A dialog that asks for one short text. */
export function InputTipsView({
  title,
  titleStyle,
  desc,
  descStyle,
  placeholder = '请输入内容',
  maxLength = 1000,
  checkValue = false,
  inputStyle,
  onSubmitText,
  hideInputTips,
  text: given,
}: InputDialogProps) {
  const { height } = useWindowDimensions();
  // `useState` takes only the first render's value, so a later change of `given` or `placeholder`
  // does not overwrite what is being typed.
  const [text, setText] = useState(useLeftText(placeholder, given));

  function submit() {
    // Spaces at the ends neither count towards the limit nor reach the caller.
    const entered = text.trim();
    // Without `checkValue` an empty text is a valid answer. With it, two spaces bring 输入不能为空 and
    // an empty field brings 请输入内容.
    if (checkValue && !entered)
      return screenFeedback.showTips(text ? '输入不能为空' : '请输入内容');
    // Not while typing: a short limit would stop words that are still being composed.
    if (maxLength && graphemesOf(entered).length > maxLength) {
      // With a limit of 2, `好👍` does not get here: it is two graphemes, although its `length` is
      // 3. A limit of 0 is not checked.
      return screenFeedback.showTips(`最多${maxLength}个字`);
    }
    onSubmitText?.(entered);
    // Comes after the callback, which may already have shown the next dialog, so it must remove
    // this one alone; `createDialogs` passes the removal of this dialog's own handle.
    hideInputTips?.();
  }

  const isIphone = Platform.OS === 'ios';
  // On iOS the card hangs below a spacer of a quarter of the window's height, 200 of 800 points,
  // which shrinks when room is short. Elsewhere `DialogLayer` centres the card.
  return (
    <DialogLayer shade={viewStyle.background.black_0_6} style={isIphone && styles.nearTop}>
      {/* On a small one the buttons would lie behind the keyboard. */}
      {isIphone && <View style={[styles.above, { height: height / 4 }]} />}
      <View style={styles.card}>
        {!!title && <Text style={[styles.title, titleStyle]}>{title}</Text>}
        {!!desc && <Text style={[styles.desc, descStyle]}>{desc}</Text>}
        <View style={styles.field}>
          <TextInput
            style={[styles.input, inputStyle]}
            value={text}
            onChangeText={setText}
            placeholder={placeholder}
            autoFocus
            autoCapitalize="none"
            autoCorrect={false}
          />
          {!!text && (
            <TouchableOpacity
              accessibilityLabel="清空"
              style={styles.clear}
              hitSlop={8}
              onPress={() => setText('')}
            >
              <Icon iconCode={glyphs.close} style={styles.clearIcon} />
            </TouchableOpacity>
          )}
        </View>
        <RoundedButtons style={styles.buttons} buttons={cancelAndOk(hideInputTips, submit)} />
      </View>
    </DialogLayer>
  );
}

/**
 * The 270 of `field` is the card's 300 less its padding of 15 at each side.
 */
const styles = StyleSheet.create({
  nearTop: { justifyContent: 'flex-start' },
  above: { flexShrink: 1 },
  card: {
    width: 300,
    alignItems: 'center',
    paddingTop: 25,
    paddingHorizontal: 15,
    paddingBottom: 16,
    borderRadius: 8,
    backgroundColor: viewStyle.background.white,
  },
  title: {
    fontSize: 18,
    lineHeight: 26,
    fontWeight: 'bold',
    textAlign: 'center',
    color: viewStyle.font.color.c333,
  },
  desc: {
    marginTop: 8,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: viewStyle.font.color.c666,
  },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    width: 270,
    height: 34,
    marginTop: 20,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: viewStyle.border.color.E0E0E0,
  },
  input: {
    flex: 1,
    height: '100%',
    paddingHorizontal: 10,
    fontSize: 14,
    color: viewStyle.font.color.c333,
  },
  clear: { width: 28, alignItems: 'center' },
  clearIcon: { fontSize: 12, color: viewStyle.font.color.c999 },
  buttons: { alignSelf: 'stretch', marginTop: 25 },
});
