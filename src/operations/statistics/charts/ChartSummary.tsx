/*
 * Lays out the counts under the chart in three equal columns: one large figure, then the others,
 * split after the second. Contracts lead with their total, which is put before the states here;
 * leads begin with their first state and leave `total` unused.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import type { ChartState } from './chartStates';

interface ChartSummaryProps {
  kind: 1 | 2;
  states: ChartState[];
  total: number;
}

/** The chart's numbers: the weightiest one, and the others two by two. */
export function ChartSummary({ kind, states, total }: ChartSummaryProps) {
  const all = { name: '全部合同', value: total, color: viewStyle.font.color.c333 };
  // Kind 1 has the total and four states, kind 2 five states, so four remain beside the large
  // figure either way and fall 2 and 2. One more state would lengthen the last column.
  const [first, ...others] = kind === 1 ? [all, ...states] : states;
  return (
    <View style={styles.band}>
      <View style={styles.column}>
        <Text style={[text.sum, { color: first!.color }]}>{first!.value}</Text>
        <Text style={text.note}>{first!.name}</Text>
      </View>
      {[others.slice(0, 2), others.slice(2)].map((column, index) => (
        <View key={index} style={styles.column}>
          {column.map(({ name, value, color }) => (
            <Text key={name} style={text.body}>
              {name}：<Text style={{ color }}>{value}</Text>
            </Text>
          ))}
        </View>
      ))}
    </View>
  );
}

const { text, space, background } = viewStyle;

const styles = StyleSheet.create({
  band: { flexDirection: 'row', paddingVertical: space.edge, backgroundColor: background.white },
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.line },
});
