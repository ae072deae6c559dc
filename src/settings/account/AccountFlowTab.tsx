import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { signed } from '../../services/values/money';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { books, type LedgerEntry } from './books';
import { InOutTypeModal } from './InOutTypeModal';
import {
  entriesQuery,
  firstFilter,
  inOutTypeOf,
  statisticsQuery,
  type LedgerPage,
} from './ledgerFilter';
import { LedgerFilters } from './LedgerFilters';
import { MixItemAddModal } from './MixItemAddModal';
import { PayeeModal } from './PayeeModal';

interface AccountFlowTabProps {
  /** 0 the shop's own book, 1 the platform account. */
  type: 0 | 1;
  /** Whether the user sees this tab, and not the other one. */
  isShown: boolean;
  navigation: Navigation;
  /** Told whether an entry is being written. */
  onTyped: (isTyped: boolean) => void;
}

/** A book with its balance, its totals and its entries. */
export function AccountFlowTab({ type, isShown, navigation, onTyped }: AccountFlowTabProps) {
  const book = books[type];
  const isShop = type === 0;
  const [filter, setFilter] = useState(firstFilter);
  const [open, setOpen] = useState<'entry' | 'type' | 'payee'>();
  const close = () => setOpen(undefined);
  const narrow = (change: Partial<typeof filter>) => setFilter((held) => ({ ...held, ...change }));

  const { period, direction } = filter;
  const balance = useLoad(book.queryBalance, [], { failed: book.balanceFailed });
  const totals = useLoad(
    () => book.queryStatistics(statisticsQuery({ period, direction })),
    [book, period, direction],
    // Read with the entries, also after a change.
    { quiet: true, byHand: true, once: true },
  );
  const pages = usePages(filter, (page: LedgerPage) => {
    if (!page.pageNum) totals.load();
    // The list's button stands for the card as well, which has none, and tells of both.
    if (balance.state === 'failed') balance.read()?.catch(() => {});
    return book.queryEntries(entriesQuery(page));
  });

  return (
    <View style={styles.tab}>
      <PagedRows
        line
        pages={pages}
        renderItem={drawEntry}
        header={
          <>
            <View style={styles.balance}>
              <View style={styles.sums}>
                <Text style={styles.onBlue}>{book.title}</Text>
                <View style={styles.line}>
                  <Text style={styles.sum}>{balance.value?.sum ?? '--'}</Text>
                  <Text numberOfLines={1} style={styles.onBlue}>
                    {balance.value?.aside}
                  </Text>
                </View>
              </View>
              {!isShop && (
                <Button
                  outlined
                  title="提现"
                  color={viewStyle.font.color.white}
                  onPress={() => pageTool.navigate(navigation, 'Withdrawal')}
                />
              )}
            </View>
            {isShop && (
              <View style={styles.addition}>
                <Text style={text.body}>门店的流水账明细：</Text>
                <TouchableOpacity
                  accessibilityRole="button"
                  hitSlop={10}
                  onPress={() => setOpen('entry')}
                >
                  <Text style={styles.add}>添加杂项收支</Text>
                </TouchableOpacity>
              </View>
            )}
            <LedgerFilters
              filter={filter}
              onChange={narrow}
              chooseType={isShop ? () => setOpen('type') : undefined}
              choosePayee={isShop ? () => setOpen('payee') : undefined}
            />
            <View style={styles.totals}>
              <Text style={text.title}>收入统计：</Text>
              {totals.value?.map((line, index) => (
                <Text key={index} style={text.note}>
                  {line}
                </Text>
              ))}
            </View>
          </>
        }
      />
      {isShop && (
        <>
          <MixItemAddModal
            navigation={navigation}
            isOpen={open === 'entry'}
            visible={isShown && open === 'entry'}
            close={close}
            onTyped={onTyped}
            finishCallback={() => {
              close();
              pages.renew();
              balance.load();
            }}
          />
          <InOutTypeModal
            visible={open === 'type'}
            close={close}
            inoutType={filter.itemName}
            inoutTypeNum={inOutTypeOf(filter)}
            finishCallback={(itemName) => {
              close();
              narrow({ itemName });
            }}
          />
          <PayeeModal
            visible={open === 'payee'}
            close={close}
            payee={filter.payee}
            finishCallback={(payee) => {
              close();
              narrow({ payee });
            }}
          />
        </>
      )}
    </View>
  );
}

const drawEntry = ({ time, isIncome, amount, description, note }: LedgerEntry) => (
  <View style={styles.entry}>
    <View style={styles.entryLine}>
      <Text style={text.body}>{time}</Text>
      <Text style={[text.title, isIncome && styles.income]}>{signed(amount, isIncome)}</Text>
    </View>
    <View style={styles.entryLine}>
      <Text style={[text.note, styles.description]}>{description}</Text>
      <Text style={[text.note, styles.note]}>{note}</Text>
    </View>
  </View>
);

const { text, space, font, background } = viewStyle;

const styles = StyleSheet.create({
  tab: { flex: 1, backgroundColor: viewStyle.grey.page },
  balance: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.gap,
    padding: space.edge,
    backgroundColor: font.color.main,
  },
  sums: { flex: 1 },
  // The explanation moves below a long sum. Its room is there before it is known.
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    alignContent: 'flex-start',
    minHeight: text.sum.lineHeight + text.body.lineHeight,
  },
  onBlue: { ...text.body, color: font.color.white },
  sum: { ...text.sum, color: font.color.white },
  addition: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: space.edge,
    paddingBottom: 0,
  },
  add: { ...text.body, color: font.color.main },
  totals: { padding: space.edge, rowGap: space.line },
  entry: { padding: space.edge, rowGap: space.line, backgroundColor: background.white },
  entryLine: { flexDirection: 'row', justifyContent: 'space-between', columnGap: space.edge },
  income: { color: font.color.orange },
  description: { flex: 1 },
  note: { textAlign: 'right' },
});
