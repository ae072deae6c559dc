import { useCallback, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Loaded } from '../../kit/Loaded';
import { Text, TouchableOpacity } from '../../kit/primitives';
import { viewStyle } from '../../kit/theme/viewStyle';
import { useLoad } from '../../kit/useLoad';
import { yuanOf } from '../../services/money';
import type { ScreenProps } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { timeTool } from '../../services/publicTool/timeTool';
import { queryBookkeeping, queryTotals } from '../api';
import { PAID, payTypeName, RECEIVED, type BookkeepingEntry } from './bookkeeping';

const directions = [
  { inOutType: RECEIVED, title: '收入', color: '#67D100', sign: '+' },
  { inOutType: PAID, title: '支出', color: '#E80D0D', sign: '-' },
];

/** What the company took from a worker and paid to her. */
export function CapitalRecord({ navigation, route }: ScreenProps<'CapitalRecord'>) {
  const { auntId } = route.params;
  const received = useLoad(useCallback(() => queryBookkeeping(auntId, RECEIVED), [auntId]));
  const paid = useLoad(useCallback(() => queryBookkeeping(auntId, PAID), [auntId]));
  const { value: totals, load: loadTotals } = useLoad(
    useCallback(() => queryTotals(auntId), [auntId]),
  );
  const [shown, setShown] = useState(directions[0]!);
  const load = () => [received.load, paid.load, loadTotals].forEach((ask) => ask());
  const add = (type: number) =>
    pageTool.navigate(navigation, 'AuntReceiptAdd', { auntId, type, callBack: load });

  return (
    <View style={styles.page}>
      <View style={styles.band}>
        <Total
          title="从该阿姨收入（元）"
          fen={totals === undefined ? undefined : (totals?.inAmount ?? 0)}
          color="#67D100"
        />
        <View style={styles.bandLine} />
        <Total
          title="给该阿姨支出（元）"
          fen={totals === undefined ? undefined : (totals?.outAmount ?? 0)}
          color="#E80D0D"
        />
      </View>
      <View style={styles.bar}>
        <Text style={styles.barTitle}>收支记录</Text>
        {directions.map((direction, index) => (
          <TouchableOpacity
            key={direction.title}
            accessibilityRole="tab"
            style={[styles.direction, index > 0 && styles.divided]}
            onPress={() => setShown(direction)}
          >
            <Text style={[styles.directionText, direction === shown && styles.active]}>
              {direction.title}
            </Text>
          </TouchableOpacity>
        ))}
      </View>
      <View style={styles.list}>
        <Loaded
          from={shown.inOutType === PAID ? paid : received}
          isEmpty={({ dataList }) => !dataList?.length}
        >
          {({ dataList }) => (
            <FlatList
              data={dataList}
              keyExtractor={({ receiptNo }) => receiptNo}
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

function Entry({ entry, color, sign }: { entry: BookkeepingEntry; color: string; sign: string }) {
  const { itemName, payType, remark, addTime, amount } = entry;
  return (
    <View style={styles.entry}>
      <View style={styles.what}>
        <Text style={styles.item} numberOfLines={1}>
          {`${itemName || '--'}（${payTypeName(payType)}）`}
        </Text>
        <Text style={styles.remark} numberOfLines={1}>
          {remark ? `备注:${remark}` : ''}
        </Text>
      </View>
      <View style={styles.howMuch}>
        <Text style={styles.time}>{timeTool.YYYY_MM_DD_HH_mm(addTime) || '--'}</Text>
        <Text style={styles.unit}>
          <Text style={{ color }}>{`${sign}${yuanOf(amount)} `}</Text>元
        </Text>
      </View>
    </View>
  );
}

const { main } = viewStyle.background;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#f3f4f5' },
  band: { height: 108, flexDirection: 'row', alignItems: 'center', backgroundColor: main },
  bandLine: { width: 1, height: 48, backgroundColor: 'rgba(255, 255, 255, 0.4)' },
  total: { flex: 1, alignItems: 'center', paddingHorizontal: 8 },
  totalTitle: { fontSize: 14, color: '#FFFFFF' },
  sum: { marginTop: 8, fontSize: 30, fontWeight: '600' },
  bar: {
    height: 46,
    paddingLeft: 16,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '#FFFFFF',
    ...StyleSheet.flatten(viewStyle.style.borderBottom),
  },
  barTitle: { flex: 1, fontSize: 16, fontWeight: '500', color: '#333333' },
  direction: { paddingHorizontal: 16 },
  divided: { borderLeftWidth: 1, borderLeftColor: '#E0E0E0' },
  directionText: { fontSize: 14, lineHeight: 18, color: '#999999' },
  active: { color: main },
  list: { flex: 1 },
  entry: {
    height: 65,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '#FFFFFF',
    ...StyleSheet.flatten(viewStyle.style.borderBottom),
  },
  what: { flex: 1, marginRight: 12 },
  item: { fontSize: 16, color: '#333333' },
  remark: { marginTop: 4, fontSize: 14, color: '#666666' },
  howMuch: { alignItems: 'flex-end' },
  time: { fontSize: 14, color: '#999999' },
  unit: { marginTop: 4, fontSize: 14, color: '#151515' },
  footer: {
    height: 50 + viewStyle.bottomSafeHeight,
    paddingBottom: viewStyle.bottomSafeHeight,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: main,
  },
  footerLine: { width: 1, height: 24, backgroundColor: 'rgba(255, 255, 255, 0.4)' },
  footerButton: { flex: 1, height: 50, alignItems: 'center', justifyContent: 'center' },
  footerText: { fontSize: 18, color: '#FFFFFF' },
});
