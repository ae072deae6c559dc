/*
 * Draws shops as rows with an arrow. The page size goes with queryShops into usePages, and
 * PagedRows draws what comes back through drawShop. The surrounding page and its background are
 * left to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { Text } from '../../look/primitives';
import { RowArrow } from '../../kit/RowArrow';
import { viewStyle } from '../../look/viewStyle';
import { queryShops, type ShopRow } from './api';

/** The company's shops, page by page: the least that a list needs. */
export function ShopList({ pageSize }: { pageSize: number }) {
  // The list's own view tells of a failure.
  const pages = usePages({ pageSize }, queryShops, { quiet: true });
  return <PagedRows pages={pages} renderItem={drawShop} line />;
}

/**
 * Standing outside the component, it stays the same function from one render to the next.
 */
const drawShop = ({ name }: ShopRow) => (
  <View style={styles.row}>
    <Text style={styles.name}>{name}</Text>
    <RowArrow />
  </View>
);

/**
 * The name may shrink, so a long one wraps instead of pushing the arrow out of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 10,
    paddingVertical: 16,
    paddingHorizontal: 12,
    backgroundColor: viewStyle.background.white,
  },
  name: { flexShrink: 1, fontSize: 16, color: viewStyle.font.color.c666 },
});
