import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import { nationLetters, nations, nationsUnder } from './nations';

const HEADER = 32;
const ROW = 50;

const groups = nationLetters.map((letter) => ({ letter, entries: nationsUnder(letter, nations) }));

/** Where a letter's group begins; a group without entries has its header all the same. */
const topOf = (position: number) =>
  groups.slice(0, position).reduce((top, { entries }) => top + HEADER + entries.length * ROW, 0);

/** Chooses one of the nations, grouped by letter. */
export function SelectNation({ navigation, route }: ScreenProps<'SelectNation'>) {
  const list = useRef<ScrollView>(null);
  const choose = (name: string) => leaveWith(navigation, () => route.params.onSelect?.(name));
  return (
    <View style={viewStyle.style.page}>
      <ScrollView ref={list} showsVerticalScrollIndicator={false}>
        {groups.map(({ letter, entries }) => (
          <View key={letter}>
            <View style={styles.header}>
              <Text style={styles.letter}>{letter}</Text>
            </View>
            {entries.map(({ text }) => (
              <TouchableOpacity key={text} style={styles.row} onPress={() => choose(text)}>
                <Text style={viewStyle.text.row}>{text}</Text>
              </TouchableOpacity>
            ))}
          </View>
        ))}
        <View style={styles.end} />
      </ScrollView>
      <View pointerEvents="box-none" style={styles.index}>
        {groups.map(({ letter }, position) => (
          <TouchableOpacity
            key={letter}
            accessibilityLabel={`跳到${letter}`}
            partOf="letters"
            style={styles.cell}
            onPress={() => list.current?.scrollTo({ y: topOf(position), animated: false })}
          >
            <Text style={styles.cellText}>{letter}</Text>
          </TouchableOpacity>
        ))}
      </View>
    </View>
  );
}

const { text: texts, colours, font, background, border } = viewStyle;

const styles = StyleSheet.create({
  header: {
    height: HEADER,
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: colours.panel,
  },
  letter: { ...texts.body, color: font.color.c999 },
  row: {
    height: ROW,
    justifyContent: 'center',
    paddingLeft: 20,
    borderBottomWidth: 1,
    borderBottomColor: border.color.light,
    backgroundColor: background.white,
  },
  end: { height: 50 },
  index: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    width: 26,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cell: {
    width: 16,
    // They move together in a low window.
    flexShrink: 1,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cellText: { fontSize: 11, lineHeight: 16, color: font.color.c666 },
});
