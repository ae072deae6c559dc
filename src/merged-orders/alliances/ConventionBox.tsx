/*
 * Lays a label, a text box of several lines and a counter into one form item. The owner holds the
 * text: typing goes out through onChange and comes back as value, from which the counter is worked
 * out anew.
 */
import { StyleSheet, View } from 'react-native';
import { TextBox } from '../../kit/form/items/TextBox';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { graphemesOf } from '../../services/values/graphemes';

/**
 * Handed to the box as its limit and shown by the counter, which counts graphemes. While an input
 * method composes, the text may run over: 99 signs and the letters xin show 102/100.
 */
const MOST_SIGNS = 100;

interface ConventionBoxProps {
  value: string;
  placeholder: string;
  editable?: boolean;
  /** Told where the text would grow too long, which is cut without it. */
  refusal?: string;
  onChange: (text: string) => void;
}

/** What the members of an alliance promise each other. */
export const ConventionBox = ({
  value,
  placeholder,
  editable = true,
  refusal,
  onChange,
}: ConventionBoxProps) => (
  <View style={styles.item}>
    <Text style={text.label}>联盟公约</Text>
    <View style={styles.box}>
      <TextBox
        multiline
        editable={editable}
        value={value}
        maxLength={MOST_SIGNS}
        refusal={refusal}
        placeholder={placeholder}
        placeholderTextColor={grey.hint}
        textAlignVertical="top"
        style={styles.text}
        onChangeText={onChange}
      />
      <Text style={styles.counter}>
        {graphemesOf(value).length}/{MOST_SIGNS}
      </Text>
    </View>
  </View>
);

const { text, space, radius, grey } = viewStyle;

const styles = StyleSheet.create({
  item: { padding: space.edge, rowGap: space.gap },
  box: { height: 224, padding: space.edge, borderRadius: radius.chip, backgroundColor: grey.page },
  text: { ...text.body, flex: 1, padding: 0 },
  counter: { ...text.hint, textAlign: 'right' },
});
