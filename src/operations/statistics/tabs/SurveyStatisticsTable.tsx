import { FlatList, ScrollView, StyleSheet, View } from 'react-native';
import { NoDataView } from '../../../kit/list/NoDataView';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import type { SurveyRow } from '../records';
import { withTotal } from './surveyTotal';

const titles = ['人员', '新录家政员', '新录客户数', '跟进客户数', '客户跟进次数', '新签合同'];

/** A row for each employee, below the sums of all. */
export function SurveyStatisticsTable({ rows }: { rows: SurveyRow[] }) {
  if (!rows.length) return <NoDataView content="暂无内容" />;
  return (
    <ScrollView horizontal style={styles.table}>
      <FlatList
        data={withTotal(rows)}
        keyExtractor={(_, index) => String(index)}
        ListHeaderComponent={<Row cells={titles} isHead />}
        stickyHeaderIndices={[0]}
        renderItem={({ item }) => <Row cells={item} />}
      />
    </ScrollView>
  );
}

const Row = ({ cells, isHead }: { cells: (string | number)[]; isHead?: boolean }) => (
  <View style={[styles.row, isHead && styles.head]}>
    {cells.map((cell, index) => (
      <Text key={index} numberOfLines={2} style={[styles.cell, isHead && styles.title]}>
        {cell}
      </Text>
    ))}
  </View>
);

const { text, font, grey, background, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  table: { flex: 1, backgroundColor: background.white, marginBottom: bottomSafeHeight },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: grey.line,
  },
  head: { backgroundColor: grey.page },
  cell: { ...text.body, width: 100, paddingHorizontal: 4, textAlign: 'center' },
  title: { color: font.color.c666 },
});
