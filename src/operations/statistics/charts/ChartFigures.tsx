/*
 * Turns one filter into a chart and a summary. The counts are asked for with the filter's period
 * resolved to bounds, then mapped to named and coloured states, from which both the drawing and
 * the numbers below it are made, so that the two agree. Switching between pie and bars changes the
 * drawing alone and asks for nothing.
 */
import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { WhyEmpty } from '../../../kit/loading/Loaded';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { useLoad } from '../../../kit/loading/useLoad';
import { queryClueCounts, queryContractCounts, type ChartFilter } from '../api';
import type { ClueCounts, ContractCounts } from '../records';
import { withBounds } from '../filters/StatisticsDateOptions';
import { Chart } from './Chart';
import { barOption, pieOption } from './chartOptions';
import { chartStates } from './chartStates';
import { ChartSummary } from './ChartSummary';

interface ChartFiguresProps {
  kind: 1 | 2;
  filter: ChartFilter;
}

/**
 * The order counts: place 0 has to be the pie and 1 the bars, as `look` is also read as a truth
 * value when the option is built.
 */
const looks = ['饼状图', '柱状图'];

/** Contracts or leads by their states, as a pie or as bars. */
export function ChartFigures({ kind, filter }: ChartFiguresProps) {
  // The bounds are worked out inside the loader, so each run counts them from its own moment. The
  // answer is typed as both records at once, though one query brings just one of them;
  // `chartStates` reads the fields that belong to `kind`.
  const counts = useLoad(
    (): Promise<(ContractCounts & ClueCounts) | null> =>
      (kind === 1 ? queryContractCounts : queryClueCounts)(withBounds(filter)),
    [kind, filter],
    { onlyAfterChange: true, choice: filter },
  );
  const [look, setLook] = useState(0);
  const { value } = counts;
  // Memoised, like the option, because `Chart` draws anew for each new option object.
  const states = useMemo(() => chartStates(kind, value), [kind, value]);
  const option = useMemo(() => (look ? barOption : pieOption)(states), [look, states]);

  // A `null` answer passes this line and is drawn with each state at 0.
  if (value === undefined) return <WhyEmpty from={counts} />;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.area}>
        <View style={styles.switch}>
          {looks.map((title, index) => (
            <TouchableOpacity
              key={title}
              accessibilityRole="button"
              accessibilityState={{ selected: index === look }}
              hitSlop={8}
              style={[styles.part, index === look && styles.chosen]}
              onPress={() => setLook(index)}
            >
              <Text style={[styles.title, index === look && styles.chosenTitle]}>{title}</Text>
            </TouchableOpacity>
          ))}
        </View>
        <Chart option={option} />
      </View>
      <ChartSummary kind={kind} states={states} total={value?.totalNum ?? 0} />
    </ScrollView>
  );
}

const { text, space, radius, font, colours, grey, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  content: { paddingBottom: bottomSafeHeight },
  area: { height: 450, backgroundColor: colours.panel },
  switch: {
    flexDirection: 'row',
    alignSelf: 'flex-end',
    width: 120,
    height: 30,
    marginTop: 10,
    marginRight: space.edge,
    marginBottom: 10,
    borderWidth: 1,
    borderColor: colours.chartBlue,
    borderRadius: radius.chip,
    overflow: 'hidden',
  },
  part: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: grey.page },
  chosen: { backgroundColor: colours.chartBlue },
  title: { ...text.note, color: colours.chartBlue },
  chosenTitle: { color: font.color.white },
});
