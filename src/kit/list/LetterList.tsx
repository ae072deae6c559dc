import { useMemo, useRef, type ReactElement } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import type { Id } from '../../services/request/sent';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { listBehaviour } from './listBehaviour';
import { sectionLayout } from './sectionLayout';

export interface LetterSection<Row> {
  title: string;
  data: readonly Row[];
}

interface LetterListProps<Row> {
  sections: readonly LetterSection<Row>[];
  /** One for each section; a tap on it jumps there. */
  letters: readonly string[];
  /** Draws a row, `LETTER_ROW` high. */
  renderRow: (row: Row) => ReactElement;
  /** Where the column of letters begins; without it the column is centred. */
  indexTop?: number;
}

const HEADER = 32;
export const LETTER_ROW = 55;

/** How much of the rows before it stays in sight above a section that was jumped to. */
const ABOVE = 20;

/** Rows under their initial letters, with the letters at the right edge. */
export function LetterList<Row extends { id: Id }>({
  sections,
  letters,
  renderRow,
  indexTop,
}: LetterListProps<Row>) {
  const list = useRef<SectionList<Row, LetterSection<Row>>>(null);
  const places = useMemo(
    () => sectionLayout(sections, { itemHeight: LETTER_ROW, sectionHeaderHeight: HEADER }, 0),
    [sections],
  );
  const jump = (sectionIndex: number) => {
    if (!sections[sectionIndex]) return;
    list.current?.scrollToLocation({
      sectionIndex,
      itemIndex: 0,
      viewOffset: ABOVE,
      animated: false,
    });
  };

  return (
    <View style={viewStyle.style.page}>
      <SectionList<Row, LetterSection<Row>>
        ref={list}
        sections={sections}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => renderRow(item)}
        renderSectionHeader={({ section }) => (
          <View style={styles.header}>
            <Text style={styles.title}>{section.title.toUpperCase()}</Text>
          </View>
        )}
        getItemLayout={(_sections, index) => places[index] ?? { index, length: 0, offset: 0 }}
        initialNumToRender={20}
        ListFooterComponent={<View style={styles.end} />}
        stickySectionHeadersEnabled={false}
        {...listBehaviour}
      />
      <View
        pointerEvents="box-none"
        style={[styles.index, indexTop === undefined ? styles.centred : { top: indexTop }]}
      >
        {letters.map((letter, position) => (
          <TouchableOpacity
            key={position}
            accessibilityRole="button"
            accessibilityLabel={`跳到${letter.toUpperCase()}`}
            partOf="letters"
            style={styles.cell}
            onPress={() => jump(position)}
          >
            <Text style={styles.letter}>{letter.toUpperCase()}</Text>
          </TouchableOpacity>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    height: HEADER,
    justifyContent: 'center',
    paddingHorizontal: viewStyle.space.edge,
    backgroundColor: viewStyle.colours.panel,
  },
  title: { fontSize: 14, color: viewStyle.font.color.c999 },
  end: { height: 50 + viewStyle.bottomSafeHeight },
  index: { position: 'absolute', right: 0, bottom: 0, width: 26 },
  centred: { top: 0, bottom: 0, justifyContent: 'center' },
  // In a low window all of them move together.
  cell: { flexShrink: 1, height: 20, alignItems: 'center', justifyContent: 'center' },
  letter: { fontSize: 12, lineHeight: 16, color: viewStyle.font.color.c666 },
});
