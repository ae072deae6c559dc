/*
 * Draws a table of sign-ups as a heading line and separate rows. Both take their widths from one
 * list by column index, so the cells stand beneath their titles. A row turns a sign-up into five
 * texts in the order of the titles, and pressing it runs the caller's handler. Neither component
 * keeps state.
 */
import { StyleSheet, View } from 'react-native';
import { Text, TouchableOpacity } from '../look/primitives';
import { viewStyle } from '../look/viewStyle';
import { timeTool } from '../services/publicTool/timeTool';
import { telTool } from '../services/publicTool/telTool';

/** Somebody who has signed up, as one line of a table. */
export interface SignUp {
  addTime?: number | null;
  type?: string | null;
  phone?: string | null;
  name?: string | null;
  referrer?: string | null;
}

/**
 * Order counts here: titles, widths and the cells of a row are matched by index alone, and
 * dialling expects the phone at index 2.
 */
const titles = ['时间', '类型', '电话', '报名人', '推荐人'];
/** By how long the texts are: a phone number is to stand in full. */
const widths = [46, 68, 92, 56, 56];

export const SignUpHead = () => (
  <View style={[styles.row, styles.head]}>
    {titles.map((title, index) => (
      <View key={title} style={[styles.cell, { flex: widths[index] }, index > 0 && styles.next]}>
        <Text numberOfLines={1} style={text.body}>
          {title}
        </Text>
      </View>
    ))}
  </View>
);

interface SignUpRowProps {
  signUp: SignUp;
  onPress: () => void;
  /** The number calls, and does not open the row. */
  dials?: boolean;
}

export function SignUpRow({ signUp, onPress, dials = false }: SignUpRowProps) {
  const { addTime, type, phone, name, referrer } = signUp;
  // The column is too narrow for a year beside its day.
  const day = timeTool.shortTime(addTime, 'MM-DD').replace(/^(\d{4})-/, '$1\n');
  // A day that begins with four digits and a hyphen has been broken after them, 2020-03-05 into
  // 2020 above 03-05, which is why the first cell alone may take two lines.
  const cells = [day, type, phone, name, referrer];
  return (
    <TouchableOpacity
      accessibilityRole={dials ? undefined : 'button'}
      style={styles.row}
      onPress={onPress}
    >
      {cells.map((cell, index) => {
        // The widths are shares, not points: they add up to 318, so the phone gets 92/318, about
        // 29 percent of the room inside the padding.
        const style = [styles.cell, { flex: widths[index] }];
        const content = (
          <Text numberOfLines={index ? 1 : 2} style={styles.text}>
            {cell}
          </Text>
        );
        // A missing or empty number gets the plain cell even when `dials` is set, so a press there
        // goes to the row.
        return dials && index === 2 && phone ? (
          <TouchableOpacity
            key={index}
            accessibilityRole="button"
            style={[style, styles.phone]}
            onPress={() => void telTool.call(phone, { failed: '无法拨号' })}
          >
            {content}
          </TouchableOpacity>
        ) : (
          <View key={index} style={style}>
            {content}
          </View>
        );
      })}
    </TouchableOpacity>
  );
}

const { text, space, grey, background } = viewStyle;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    paddingHorizontal: space.line,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: grey.line,
    backgroundColor: background.white,
  },
  head: { height: 40 },
  cell: { alignItems: 'center' },
  text: { ...text.note, textAlign: 'center' },
  next: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: grey.line },
  phone: { alignSelf: 'stretch', justifyContent: 'center' },
});
