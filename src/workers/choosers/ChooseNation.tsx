/*
 * Shows the nations handed in by the opener, grouped under their letters, and returns the tapped
 * one. The entries are sorted by pinyin and split by nationsUnder before drawing. Nothing is
 * loaded or stored here, so the page shows just what its route params contain.
 */
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Line } from '../../kit/Line';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import type { NationEntry } from '../../shared/worker/filterRecords';
import { nationsUnder } from './nations';

/**
 * Sets the order of the groups and limits them: an entry that nationsUnder returns for none of
 * these letters does not appear.
 */
const alphabet = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];

function groupsOf(entries: readonly NationEntry[]) {
  // sort works in place, so a copy keeps the opener's list in its own order. The comparison gives
  // -1, 1 or, for equal pinyin, Number(false), which is 0; 'han' thus comes before 'hui'.
  const sorted = [...entries].sort((a, b) =>
    a.pinyin < b.pinyin ? -1 : Number(a.pinyin > b.pinyin),
  );
  // Letters without entries are dropped so that no header stands alone. If just H and Z have
  // nations, two groups remain.
  return alphabet
    .map((letter) => ({ letter, entries: nationsUnder(letter, sorted) }))
    .filter((group) => group.entries.length > 0);
}

/** Chooses one of the nations that the opener hands in, and hands back the whole entry. */
export function ChooseNation({ navigation, route }: ScreenProps<'ChooseNation'>) {
  // selectData is compared by text, so an entry from an earlier load is still marked. Texts also
  // serve as keys and must be unique within a letter.
  const { nationList, selectData, onSelect } = route.params;
  // onSelect may be absent; the choice is then not reported to anyone.
  const choose = (nation: NationEntry) => leaveWith(navigation, () => onSelect?.(nation));
  return (
    <ScrollView style={styles.page} showsVerticalScrollIndicator={false}>
      {groupsOf(nationList ?? []).map(({ letter, entries }) => (
        <View key={letter}>
          <View style={[styles.line, styles.header]}>
            <Text style={styles.letter}>{letter}</Text>
          </View>
          {entries.map((nation, index) => (
            <Fragment key={nation.text}>
              {index > 0 && <Line inset />}
              <TouchableOpacity style={styles.line} onPress={() => choose(nation)}>
                <Text
                  style={[viewStyle.text.title, nation.text === selectData?.text && styles.chosen]}
                >
                  {nation.text}
                </Text>
              </TouchableOpacity>
            </Fragment>
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

const { text, space, grey, font, background } = viewStyle;

/**
 * Headers and nations share line, and with it the same height and left edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: background.white },
  line: { height: 50, paddingLeft: space.edge, justifyContent: 'center' },
  header: { backgroundColor: grey.page },
  letter: { ...text.body, color: font.color.c999 },
  chosen: { color: font.color.main },
});
