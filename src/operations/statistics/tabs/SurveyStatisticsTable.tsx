/*
 * Draws the survey as a table that scrolls sideways as a whole and up and down inside. withTotal
 * turns the records into arrays of cells with the sums in front, and the list draws each array as
 * a Row. The titles are a Row too, set as the list's sticky header, so they share the column
 * widths and move sideways with the cells. Without records NoDataView takes the table's place, so
 * the sums never stand alone.
 */
import { memo } from 'react';
import { FlatList, ScrollView, StyleSheet, View } from 'react-native';
import { listBehaviour } from '../../../kit/list/listBehaviour';
import { NoDataView } from '../../../kit/list/NoDataView';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import type { SurveyRow } from '../records';
import { withTotal } from './surveyTotal';

/**
 * Must be the true height of each row, titles included, since getItemLayout calculates positions
 * from it instead of measuring. The titles take the first 50, so item 0 starts at 50 and item 3 at
 * 200.
 */
const ROW_HEIGHT = 50;
/**
 * In the order of the cells from withTotal: the name, then the five counts. A change of order
 * there has to be made here as well.
 */
const titles = ['人员', '新录家政员', '新录客户数', '跟进客户数', '客户跟进次数', '新签合同'];

/** A row for each employee, below the sums of all. */
export function SurveyStatisticsTable({ rows }: { rows: SurveyRow[] }) {
  if (!rows.length) return <NoDataView content="暂无内容" />;
  return (
    <ScrollView
      horizontal
      scrollsToTop={false}
      style={styles.table}
      contentContainerStyle={styles.wide}
    >
      <FlatList
        data={withTotal(rows)}
        keyExtractor={(_, index) => String(index)}
        ListHeaderComponent={<Row cells={titles} isHead />}
        stickyHeaderIndices={[0]}
        getItemLayout={(_, index) => ({
          index,
          length: ROW_HEIGHT,
          // Below the titles.
          offset: ROW_HEIGHT * (index + 1),
        })}
        {...listBehaviour}
        showsVerticalScrollIndicator
        renderItem={({ item }) => <Row cells={item} />}
      />
    </ScrollView>
  );
}

interface RowProps {
  /**
   * Compared by identity in memo, so a row is skipped only while its array is the same one. Each
   * render of the table calls withTotal again, which makes new arrays and redraws the rows.
   */
  cells: (string | number)[];
  isHead?: boolean;
}

/** Kept while the list draws others. */
const Row = memo(({ cells, isHead }: RowProps) => (
  <View style={[styles.row, isHead && styles.head]}>
    {cells.map((cell, index) => (
      <Text key={index} numberOfLines={2} style={[styles.cell, isHead && styles.title]}>
        {cell}
      </Text>
    ))}
  </View>
));

const { text, font, grey, background, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  table: { flex: 1, backgroundColor: background.white, marginBottom: bottomSafeHeight },
  wide: { flexGrow: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ROW_HEIGHT,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: grey.line,
  },
  head: { backgroundColor: grey.page },
  cell: { ...text.body, width: 100, paddingHorizontal: 4, textAlign: 'center' },
  title: { color: font.color.c666 },
});
