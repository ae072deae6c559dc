import { StyleSheet } from 'react-native';
import { usePages } from '../../../kit/list/usePages';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import type { Navigation } from '../../../services/navigation/navigation';
import { queryAunts } from '../../../shared/worker/api';
import type { ChartFilter } from '../api';
import { AuntGrid } from '../AuntGrid';
import { withBounds } from '../filters/StatisticsDateOptions';

interface AuntFiguresProps {
  filter: ChartFilter;
  navigation: Navigation;
}

/** The workers who were entered, as pictures. */
export function AuntFigures({ filter, navigation }: AuntFiguresProps) {
  const pages = usePages(
    { pageSize: 30, ...filter },
    (query: ChartFilter & { pageNum: number }) => queryAunts(withBounds(query)),
    { onlyAfterChange: true, choice: filter },
  );
  return (
    <AuntGrid
      pages={pages}
      navigation={navigation}
      foot={60}
      head={
        pages.totalCount !== undefined && (
          <Text style={styles.total}>共录入{pages.totalCount}名家政员</Text>
        )
      }
    />
  );
}

const { text, space, font } = viewStyle;

const styles = StyleSheet.create({
  total: { ...text.body, padding: space.edge, color: font.color.c666 },
});
