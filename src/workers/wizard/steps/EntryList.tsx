/*
 * Draws a head with an add button and below it one pressable row for each text. It keeps no state:
 * the texts come ready to show, and a press reports only the row's index. The caller's texts
 * therefore have to stand in the same order as the entries they were made from.
 */
import { StyleSheet, View } from 'react-native';
import { formLook } from '../../../kit/form/formLook';
import { Icon } from '../../../look/Icon';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';

interface EntryListProps {
  title: string;
  /** One for each entry. */
  texts: string[];
  onAdd: () => void;
  /**
   * Gets the position in `texts`, counted from 0.
   */
  onOpen: (index: number) => void;
}

/** A titled list whose entries are entered on a screen of their own. */
export function EntryList({ title, texts, onAdd, onOpen }: EntryListProps) {
  // Without texts only the head is drawn, so a first entry can still be added. Rows may be keyed
  // by index because they hold no state of their own that could end up at another entry.
  return (
    <View style={styles.list}>
      <View style={styles.head}>
        <Text style={viewStyle.text.label}>{title}</Text>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`添加${title}`}
          style={styles.add}
          onPress={onAdd}
        >
          <Text style={styles.addText}>+ 添加</Text>
        </TouchableOpacity>
      </View>
      {texts.map((text, index) => (
        <TouchableOpacity
          key={index}
          accessibilityRole="button"
          style={styles.entry}
          onPress={() => onOpen(index)}
        >
          <View style={styles.dot} />
          <Text numberOfLines={3} style={styles.text}>
            {text}
          </Text>
          <Icon iconCode={glyphs.arrow} style={formLook.arrow} />
        </TouchableOpacity>
      ))}
    </View>
  );
}

const { height, space, text } = viewStyle;
const { main } = viewStyle.font.color;
/**
 * Width and height of the dot; half of it as radius makes a circle.
 */
const DOT = 6;

/**
 * The dot's top margin centres it on the first line of the text, however many lines follow: a line
 * height of 20 would give (20 - 6) / 2 = 7.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: space.line },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: height.formRow,
    paddingLeft: space.edge,
  },
  add: { height: '100%', justifyContent: 'center', paddingHorizontal: space.edge },
  addText: { ...text.row, color: main },
  entry: { flexDirection: 'row', paddingHorizontal: space.edge, paddingBottom: space.edge },
  dot: {
    width: DOT,
    height: DOT,
    marginTop: (text.body.lineHeight - DOT) / 2,
    marginRight: space.gap,
    borderRadius: DOT / 2,
    backgroundColor: main,
  },
  text: { ...text.body, flex: 1 },
});
