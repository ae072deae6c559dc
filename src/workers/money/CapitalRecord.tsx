import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Line } from '../../kit/Line';
import { Loaded } from '../../kit/loading/Loaded';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { signed, yuanOf } from '../../services/values/money';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { timeTool } from '../../services/publicTool/timeTool';
import { PAID, RECEIVED, type BookEntry } from '../../shared/books/books';
import { queryBookkeeping, queryTotals } from '../api';
import { payTypeName } from './bookkeeping';

const directions = [
  { inOutType: RECEIVED, title: '收入', color: viewStyle.colours.moneyIn },
  { inOutType: PAID, title: '支出', color: viewStyle.colours.alarm },
];

/** What the company took from a worker and paid to her. */
export function CapitalRecord({ navigation, route }: ScreenProps<'CapitalRecord'>) {
  const { auntId } = route.params;
  const received = useLoad(queryBookkeeping, [auntId, RECEIVED]);
  const paid = useLoad(queryBookkeeping, [auntId, PAID]);
  const { value: totals, load: loadTotals } = useLoad(queryTotals, [auntId]);
  const [shown, setShown] = useState(directions[0]!);
  const load = () => [received.load, paid.load, loadTotals].forEach((ask) => ask());
  const add = (type: number) => pageTool.navigate(navigation, 'AuntReceiptAdd', { auntId, type });

  return (
    <View style={styles.page}>
      <View style={styles.band}>
        <Total
          title="从该阿姨收入（元）"
          fen={totals ? (totals.inAmount ?? 0) : undefined}
          color={viewStyle.colours.moneyIn}
        />
        <View style={styles.bandLine} />
        <Total
          title="给该阿姨支出（元）"
          fen={totals ? (totals.outAmount ?? 0) : undefined}
          color={viewStyle.colours.alarm}
        />
      </View>
      <View style={styles.bar}>
        <Text style={styles.barTitle}>收支记录</Text>
        {directions.map((direction, index) => (
          <TouchableOpacity
            key={direction.title}
            accessibilityRole="tab"
            accessibilityState={{ selected: direction === shown }}
            style={styles.direction}
            onPress={() => setShown(direction)}
          >
            <Text
              style={[
                styles.directionText,
                index > 0 && styles.divided,
                direction === shown && styles.active,
              ]}
            >
              {direction.title}
            </Text>
          </TouchableOpacity>
        ))}
      </View>
      <Line />
      <View style={styles.list}>
        <Loaded
          // A retry also asks for the totals, which have no button of their own.
          from={{ ...(shown.inOutType === PAID ? paid : received), load }}
          isEmpty={({ dataList }) => !dataList?.length}
        >
          {({ dataList }) => (
            <FlatList
              data={dataList}
              keyExtractor={(_, index) => String(index)}
              renderItem={({ item }) => <Entry entry={item} {...shown} />}
            />
          )}
        </Loaded>
      </View>
      <View style={styles.footer}>
        <FooterButton title="收阿姨钱" onPress={() => add(RECEIVED)} />
        <View style={styles.footerLine} />
        <FooterButton title="给阿姨钱" onPress={() => add(PAID)} />
      </View>
    </View>
  );
}

/** Without `fen` the sum is not known. */
const Total = ({ title, fen, color }: { title: string; fen?: number; color: string }) => (
  <View style={styles.total}>
    <Text style={styles.totalTitle}>{title}</Text>
    <Text style={[styles.sum, { color }]} numberOfLines={1} adjustsFontSizeToFit>
      {fen === undefined ? '--' : yuanOf(fen)}
    </Text>
  </View>
);

const FooterButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" style={styles.footerButton} onPress={onPress}>
    <Text style={styles.footerText}>{title}</Text>
  </TouchableOpacity>
);

interface EntryProps {
  entry: BookEntry;
  inOutType: number;
  color: string;
}

function Entry({ entry, inOutType, color }: EntryProps) {
  const { itemName, payType, remark, addTime, amount } = entry;
  return (
    <View style={styles.entry}>
      <View style={styles.contents}>
        <View style={styles.what}>
          <Text style={text.row} numberOfLines={1}>
            {`${itemName || '--'}（${payTypeName(payType)}）`}
          </Text>
          {!!remark && (
            <Text style={styles.remark} numberOfLines={1}>
              备注:{remark}
            </Text>
          )}
        </View>
        <View style={styles.howMuch}>
          <Text style={styles.time}>{timeTool.YYYY_MM_DD_HH_mm(addTime) || '--'}</Text>
          <Text style={styles.unit}>
            <Text style={{ color }}>{`${signed(yuanOf(amount), inOutType === RECEIVED)} `}</Text>元
          </Text>
        </View>
      </View>
      <Line inset />
    </View>
  );
}

const { text, space, grey, font, colours, bottomSafeHeight } = viewStyle;
const { main, white } = font.color;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colours.panel },
  band: { height: 108, flexDirection: 'row', alignItems: 'center', backgroundColor: main },
  bandLine: { width: StyleSheet.hairlineWidth, height: 48, backgroundColor: white },
  total: { flex: 1, alignItems: 'center', paddingHorizontal: space.gap },
  totalTitle: { ...text.body, color: white },
  sum: { marginTop: space.line, fontSize: 30, fontWeight: 'bold' },
  bar: { height: 46, flexDirection: 'row', alignItems: 'center', backgroundColor: white },
  barTitle: { ...text.title, flex: 1, marginLeft: space.edge },
  direction: { alignSelf: 'stretch', justifyContent: 'center' },
  directionText: { ...text.body, paddingHorizontal: space.edge, color: font.color.c999 },
  divided: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: grey.line },
  active: { color: main },
  list: { flex: 1 },
  entry: { height: 65, backgroundColor: white },
  contents: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: space.edge,
  },
  what: { flex: 1, marginRight: space.edge },
  remark: { ...text.body, color: font.color.c666 },
  howMuch: { alignItems: 'flex-end' },
  time: { ...text.body, lineHeight: 24, color: font.color.c999 },
  unit: { ...text.body, color: colours.moneyUnit },
  footer: {
    height: 50 + bottomSafeHeight,
    paddingBottom: bottomSafeHeight,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: main,
  },
  footerLine: { width: StyleSheet.hairlineWidth, height: 24, backgroundColor: white },
  footerButton: { flex: 1, height: 50, alignItems: 'center', justifyContent: 'center' },
  footerText: { fontSize: 18, color: white },
});
