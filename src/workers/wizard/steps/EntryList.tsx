import { StyleSheet, View } from 'react-native';
import { rowLook } from '../../../kit/form/FormRow';
import { Icon } from '../../../kit/Icon';
import { Text, TouchableOpacity } from '../../../kit/primitives';
import { glyphs } from '../../../kit/theme/glyphs';
import { viewStyle } from '../../../kit/theme/viewStyle';

interface EntryListProps {
  title: string;
  /** One for each entry. */
  texts: string[];
  onAdd: () => void;
  onOpen: (index: number) => void;
}

/** A titled list whose entries are entered on a screen of their own. */
export function EntryList({ title, texts, onAdd, onOpen }: EntryListProps) {
  return (
    <View style={styles.list}>
      <View style={styles.head}>
        <Text style={rowLook.label}>{title}</Text>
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
          <Icon iconCode={glyphs.arrow} style={styles.arrow} />
        </TouchableOpacity>
      ))}
    </View>
  );
}

const { c333, c999, main } = viewStyle.font.color;

const styles = StyleSheet.create({
  list: { paddingBottom: 4 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 52,
    paddingLeft: 16,
  },
  add: { height: '100%', justifyContent: 'center', paddingHorizontal: 16 },
  addText: { fontSize: 16, color: main },
  entry: { flexDirection: 'row', paddingHorizontal: 16, paddingBottom: 12 },
  dot: {
    width: 6,
    height: 6,
    marginTop: 8,
    marginRight: 10,
    borderRadius: 3,
    backgroundColor: main,
  },
  text: { flex: 1, fontSize: 15, lineHeight: 22, color: c333 },
  arrow: { marginLeft: 8, fontSize: 20, lineHeight: 22, color: c999 },
});
