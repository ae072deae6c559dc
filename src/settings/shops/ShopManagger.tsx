/*
 * Lists the shops in pages of ten, with their total above, and opens one for editing. A tap on a
 * row and the button in the header take the same way to ShopDetail: the row hands over its record,
 * the button an empty one. Name, type, address and number of accounts are drawn from the record in
 * the list, so opening a shop is what reads it in full.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { ListFooterText } from '../../kit/list/ListFooterText';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { Text, TouchableOpacity } from '../../look/primitives';
import { RowArrow } from '../../kit/RowArrow';
import { glyphs, type Glyph } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { queryShops } from '../api';
import type { ShopRecord } from '../records';
import { shopTypeEnum } from './shopTypeEnum';

/**
 * Made once outside the component, so useHeaderButton gets the same object at each drawing.
 */
const addButton = { glyph: glyphs.plus, label: '新增门店' };

/** The company's shops. */
export function ShopManagger({ navigation }: ScreenProps<'ShopManagger'>) {
  const pages = usePages({ pageSize: 10 }, queryShops, { onlyAfterChange: true });
  // ShopDetail takes only the id from a record that has one, and reads the rest again. What the
  // list holds may therefore be older than what the form shows.
  const open = (shopDetail: ShopRecord) =>
    pageTool.navigate(navigation, 'ShopDetail', { shopDetail });
  // Both conditions are needed: a list with shops also ends, and before the first answer there are
  // no rows either. Only a list that has ended without a row gets the footer from here.
  const isNone = pages.state === 'ended' && !pages.rows.length;
  // The empty record has no id, which is how ShopDetail knows that a shop is to be added.
  useHeaderButton(navigation, addButton, viewStyle.font.color.c333, () => open({}));
  // An unknown total yields false, which draws nothing, while a total of 0 is shown as 共0家门店.
  return (
    <View style={viewStyle.style.page}>
      <Text style={styles.count}>
        {pages.totalCount !== undefined && `共${pages.totalCount}家门店`}
      </Text>
      <PagedRows
        pages={pages}
        emptyText="暂无门店信息"
        footer={isNone ? <ListFooterText>已经到头了~</ListFooterText> : undefined}
        line
        renderItem={(shop) => <ShopRow shop={shop} onPress={() => open(shop)} />}
      />
    </View>
  );
}

/**
 * A type without an entry in shopTypeEnum leaves its text empty, and a missing number of accounts
 * counts as 0. The !! before the address turns an empty text into false, because React Native does
 * not accept bare text inside a View.
 */
const ShopRow = ({ shop, onPress }: { shop: ShopRecord; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={onPress}>
    <View style={styles.texts}>
      <View style={styles.title}>
        <Text numberOfLines={1} style={styles.name}>
          {shop.name}
        </Text>
        <Text style={text.note}>{shopTypeEnum[shop.shopType ?? '']}</Text>
      </View>
      {!!shop.address && <Fact glyph={glyphs.place} fact={shop.address} />}
      <Fact glyph={glyphs.person} fact={`使用账号数：${shop.employeeNum ?? 0}`} />
    </View>
    <RowArrow />
  </TouchableOpacity>
);

const Fact = ({ glyph, fact }: { glyph: Glyph; fact: string }) => (
  <View style={styles.fact}>
    <Icon iconCode={glyph} style={styles.glyph} />
    <Text numberOfLines={2} style={styles.factText}>
      {fact}
    </Text>
  </View>
);

/**
 * ShopRow uses text from here as well. It is declared further down, but is read only when a row is
 * drawn.
 */
const { text, space, font, background } = viewStyle;

/**
 * The name takes the free width of its line, which pushes the type to the right end and cuts a
 * long name short. Shrinking lets the text of a fact wrap beside its glyph instead of running out
 * of the row.
 */
const styles = StyleSheet.create({
  count: { ...text.note, paddingVertical: space.gap, paddingHorizontal: space.edge },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.gap,
    padding: space.edge,
    backgroundColor: background.white,
  },
  texts: { flex: 1, rowGap: space.line },
  title: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  name: { ...text.title, flex: 1 },
  fact: { flexDirection: 'row', alignItems: 'center', columnGap: space.line },
  factText: { ...text.note, flexShrink: 1 },
  glyph: { fontSize: 14, color: font.color.main },
});
