import { ScrollView, StyleSheet, View } from 'react-native';
import { Text, TouchableOpacity } from '../../kit/primitives';
import { viewStyle } from '../../kit/theme/viewStyle';
import { leaveWith, type ScreenProps } from '../../services/navigation';
import type { NationEntry } from '../filterRecords';
import { nationsUnder } from './nations';

const alphabet = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];

function groupsOf(entries: readonly NationEntry[]) {
  const sorted = [...entries].sort((a, b) =>
    a.pinyin < b.pinyin ? -1 : Number(a.pinyin > b.pinyin),
  );
  return alphabet
    .map((letter) => ({ letter, entries: nationsUnder(letter, sorted) }))
    .filter((group) => group.entries.length > 0);
}

/** Chooses one of the nations that the opener hands in, and hands back the whole entry. */
export function ChooseNation({ navigation, route }: ScreenProps<'ChooseNation'>) {
  const { nationList, selectData, onSelect } = route.params;
  const choose = (nation: NationEntry) => leaveWith(navigation, () => onSelect?.(nation));
  return (
    <ScrollView style={styles.page} showsVerticalScrollIndicator={false}>
      {groupsOf(nationList ?? []).map(({ letter, entries }) => (
        <View key={letter}>
          <View style={[styles.line, styles.header]}>
            <Text style={styles.letter}>{letter}</Text>
          </View>
          {entries.map((nation, index) => (
            <TouchableOpacity
              key={nation.text}
              style={[styles.line, styles.row, index < entries.length - 1 && styles.separated]}
              onPress={() => choose(nation)}
            >
              <Text style={[styles.name, nation.text === selectData?.text && styles.chosen]}>
                {nation.text}
              </Text>
            </TouchableOpacity>
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  line: { height: 50, paddingLeft: 12, justifyContent: 'center' },
  header: { backgroundColor: '#f5f5f5' },
  row: { backgroundColor: '#FFFFFF' },
  separated: { borderBottomWidth: 0.5, borderBottomColor: viewStyle.border.color.E0E0E0 },
  letter: { fontSize: 14, color: '#999' },
  name: { fontSize: 16, fontWeight: 'bold', color: '#333' },
  chosen: { color: '#3271F6' },
});
