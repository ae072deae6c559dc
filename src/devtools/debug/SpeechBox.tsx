/*
 * Keeps one text that two inputs write to: the keyboard, through the text box, and speech
 * recognition, which runs from press-in to press-out of the round button. Pressing starts a
 * recognition whose promise later delivers the words, and releasing asks the media API to stop.
 * The spoken words are joined to the end of the text as it is when they arrive, so the box stays
 * editable while listening.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { TextBox } from '../../kit/form/items/TextBox';
import { firstGraphemes } from '../../services/values/graphemes';
import { nativeAPI } from '../../published/nativeAPI';

/**
 * Shared by both ways in, because maxLength governs typing while recognised words enter through
 * setText and must be cut separately.
 */
const MOST = 200;

/** A text to type, or to say while the button is held. */
export function SpeechBox() {
  const [text, setText] = useState('语言输入');
  // With 190 plain characters present and 20 spoken, the join is 210 long and the last 10 spoken
  // ones are dropped. The empty rejection handler leaves the text as it was and keeps a failed
  // recognition from becoming an unhandled rejection.
  const listen = () =>
    nativeAPI.media.startSpeechRecognition().then(
      // After what was typed meanwhile.
      (said) => setText((typed) => firstGraphemes(typed + said, MOST)),
      // Nothing was said.
      () => {},
    );
  return (
    <View style={styles.frame}>
      <View style={styles.box}>
        <TextBox
          multiline
          maxLength={MOST}
          allowFontScaling={false}
          placeholder="请输入详细描述"
          value={text}
          onChangeText={setText}
          style={styles.text}
        />
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="按住说话"
          style={styles.button}
          onPressIn={() => void listen()}
          onPressOut={() => nativeAPI.media.stopSpeechRecognition()}
        >
          <Icon iconCode={glyphs.microphone} style={styles.glyph} />
        </TouchableOpacity>
      </View>
    </View>
  );
}

const { background, border, font } = viewStyle;

const styles = StyleSheet.create({
  frame: {
    marginTop: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: border.color.DCDCDC,
  },
  box: { minHeight: 160, padding: 12, backgroundColor: background.F8F8F8 },
  text: { flex: 1, fontSize: 14, textAlignVertical: 'top', color: font.color.c333 },
  button: {
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: font.color.main,
  },
  glyph: { fontSize: 20, color: font.color.main },
});
