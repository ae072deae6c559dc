/*
 * Shows one month as a table with a row for each record of the answer, and steps to the month
 * before or after. The month in the state drives the load, which turns the records into text cells
 * at once, so that rendering only lays them out. For type 0 the load also gives a total, which an
 * effect passes to the parent. Titles and cells are both picked by type, so the two must be
 * changed together.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '../../../look/Icon';
import { WhyEmpty } from '../../../kit/loading/Loaded';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { useLoad } from '../../../kit/loading/useLoad';
import { dayjs } from '../../../services/values/dates';
import { MessageTips } from '../../../services/feedback/MessageTips';
import { wholeDays } from '../../../services/values/periods';
import { queryBrowseDays, queryOperateDays } from '../api';
import { browseCells, browseTitles, operateCells, operateTitles, totalOf } from './monthColumns';

interface MonthStatisticsTableProps {
  /** 0 all shared pages, 1 the micro website, 2 articles, 3 activities. */
  type: 0 | 1 | 2 | 3;
  /** Gets the month's calls, messages and views once they are known, for type 0 alone. */
  onTotalCount?: (text?: string) => void;
}

/** What visitors did on each day of a month. */
export function MonthStatisticsTable({ type, onTotalCount }: MonthStatisticsTableProps) {
  // The current month goes to today at first, and to its end once the user comes back to it.
  const [{ month, isWhole }, setShown] = useState(() => ({
    month: dayjs().startOf('month'),
    isWhole: false,
  }));

  const days = useLoad(
    async () => {
      // Type 0 asks by a range of dates and is the only one to return a total; the other types ask
      // by the number of the month.
      if (type === 0) {
        // Opened on 10 May, the table asks for 1 to 10 May. A step back gives 1 to 30 April, and
        // the step forward again gives 1 to 31 May, as isWhole is true by then. The comparison
        // with today covers a screen left open past the end of its month, which then counts as
        // whole.
        const last = isWhole || !month.isSame(dayjs(), 'month') ? month.endOf('month') : dayjs();
        const days = await queryBrowseDays(wholeDays(month, last));
        return { rows: days.map(browseCells), total: totalOf(days) };
      }
      // dayjs counts months from 0, so May is 4 and goes out as 5. The module is one above the
      // type: type 1 asks for module 2.
      const query = { module: type + 1, month: month.month() + 1, year: month.year() };
      const days = await queryOperateDays(query);
      return { rows: days.map((day) => operateCells(type, day)) };
    },
    [type, month, isWhole],
    { onlyAfterChange: true },
  );

  // Undefined as long as there is no value, and for types 1 to 3 in any case.
  const total = days.value?.total;
  // Done in an effect because the callback may set state in the parent, which must not happen
  // while this component renders. The callback should keep its identity between renders, or the
  // effect runs after each one.
  useEffect(() => onTotalCount?.(total), [total, onTotalCount]);

  const isCurrent = month.isSame(dayjs(), 'month');
  // There is no limit backwards. Forwards, the current month is the last: the button is greyed
  // there but still takes the tap, so that the tip can say why nothing moves.
  function go(step: 1 | -1) {
    if (step > 0 && isCurrent) return MessageTips.showTips('没有更多的记录了哦');
    // isWhole turns true with the first step and is not reset, so only the first view of the
    // current month ends at today.
    setShown({ month: month.add(step, 'month'), isWhole: true });
  }

  // A loaded month without records leaves the space below the titles blank; WhyEmpty appears only
  // while there is no value at all.
  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <TouchableOpacity accessibilityRole="button" style={styles.step} onPress={() => go(-1)}>
          <Icon iconCode={glyphs.back} style={styles.glyph} />
          <Text style={styles.stepText}>上一月</Text>
        </TouchableOpacity>
        <Text style={text.title}>{month.format('YYYY年M月')}</Text>
        <TouchableOpacity accessibilityRole="button" style={styles.step} onPress={() => go(1)}>
          <Text style={[styles.stepText, isCurrent && styles.off]}>下一月</Text>
          <Icon iconCode={glyphs.arrow} style={[styles.glyph, isCurrent && styles.off]} />
        </TouchableOpacity>
      </View>
      <Row isHead cells={type === 0 ? browseTitles() : operateTitles(type)} />
      <ScrollView contentContainerStyle={styles.rows}>
        {days.value?.rows.map((cells, index) => (
          <Row key={index} cells={cells} />
        ))}
        {!days.value && <WhyEmpty from={days} />}
      </ScrollView>
    </View>
  );
}

/**
 * Serves for the titles and the days alike: cells of equal flex keep the columns aligned, however
 * many the type has. The grid lines are the row's grey background, seen through the gap of 1
 * between the white cells and the padding of 1 above them.
 */
const Row = ({ cells, isHead }: { cells: string[]; isHead?: boolean }) => (
  <View style={styles.row}>
    {cells.map((cell, index) => (
      <View key={index} style={styles.cell}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={isHead ? text.note : styles.value}>
          {cell}
        </Text>
      </View>
    ))}
  </View>
);

const { text, space, font, grey, background, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: background.white },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 50,
  },
  step: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    paddingHorizontal: space.edge,
  },
  stepText: { ...text.body, color: font.color.main },
  glyph: { fontSize: 16, color: font.color.main },
  off: { color: font.color.c999 },
  rows: { paddingBottom: space.edge + bottomSafeHeight },
  row: { flexDirection: 'row', gap: 1, height: 34, paddingTop: 1, backgroundColor: grey.line },
  cell: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 2,
    backgroundColor: background.white,
  },
  value: { ...text.note, color: font.color.c333 },
});
