import { ScrollView, StyleSheet } from 'react-native';
import { getContractType } from '../../contracts/getContractType';
import { Icon } from '../../kit/Icon';
import { Text, TouchableOpacity } from '../../kit/primitives';
import { glyphs } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import { umeng } from '../../services/nativeAPI/umeng';
import type { ScreenProps } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { PAID, RECEIVED } from '../money/bookkeeping';
import type { WorkerBankCard } from '../api';
import { BookingEntry, MoneyRow, PolicyEntry } from './CapitalEntries';
import { CapitalSection } from './CapitalSection';
import { useCapital } from './useCapital';
import { YearOverview } from './YearOverview';

const cardText = ({ bankName = '', cardNumber }: Partial<WorkerBankCard> = {}) =>
  cardNumber ? `${bankName}  ****${String(cardNumber).slice(-4)}` : '暂无添加信息';

/** A worker's bank card, insurance, bookings and money at a glance. */
export function CapitalContract({ navigation, route }: ScreenProps<'CapitalContract'>) {
  const { auntId, auntName } = route.params;
  const { accounts, card, policies, money, schedule } = useCapital(auntId, auntName);

  // The form must know whether there is a card to change.
  function openCard() {
    if (card.value) {
      pageTool.navigate(navigation, 'AddBankCard', {
        auntId,
        auntName,
        isEdit: !!card.value.cardNumber,
        callBack: card.load,
      });
    } else if (card.hasFailed) card.load();
  }
  function addBooking() {
    umeng.onEventWithMap('addScheduleClick', {});
    pageTool.navigate(navigation, 'AddFlight', { auntId, id: undefined, name: 'CapitalContract' });
  }
  function addContract() {
    umeng.onEventWithMap('addContract', { source: '阿姨简历' });
    pageTool.navigate(navigation, 'ContractAdd', { addType: getContractType() });
  }
  const addMoney = (type: number) =>
    pageTool.navigate(navigation, 'AuntReceiptAdd', { auntId, type, callBack: () => {} });

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <TouchableOpacity accessibilityRole="button" style={styles.card} onPress={openCard}>
        <Text style={styles.label}>银行卡信息</Text>
        <Text style={styles.value} numberOfLines={1}>
          {!card.value && card.hasFailed ? '加载失败，点击重试' : cardText(card.value)}
        </Text>
        <Icon iconCode={glyphs.arrow} style={styles.arrow} />
      </TouchableOpacity>
      <CapitalSection
        title="保险记录"
        buttons={[
          { text: '购买保险', open: () => pageTool.navigate(navigation, 'insurance', undefined) },
        ]}
        part={policies}
        renderEntry={(policy, index) => <PolicyEntry key={index} {...policy} />}
      />
      <YearOverview bookings={schedule.value ?? []} />
      <CapitalSection
        title="排班详细记录:"
        buttons={[
          { text: '添加外部档期', open: addBooking },
          { text: '添加合同', open: addContract },
        ]}
        part={schedule}
        renderEntry={(entry, index) => (
          <BookingEntry
            key={index}
            entry={entry}
            onOpen={() =>
              pageTool.navigate(navigation, 'ContractDetail', { id: entry.contractId! })
            }
          />
        )}
      />
      <CapitalSection
        title="资金记录:"
        buttons={[
          { text: '向服务人员收费', open: () => addMoney(RECEIVED) },
          { text: '向服务人员支出', open: () => addMoney(PAID) },
        ]}
        part={money}
        renderEntry={(entry, index) => (
          <MoneyRow
            key={index}
            entry={entry}
            account={accounts.find(({ payType }) => payType === entry.payType)?.payTypeName}
          />
        )}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.default },
  content: { paddingBottom: 24 + viewStyle.bottomSafeHeight },
  card: {
    height: 56,
    marginTop: 12,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '#FFFFFF',
  },
  label: { fontSize: 15, fontWeight: '500', color: '#333333' },
  value: { flex: 1, marginLeft: 16, fontSize: 14, textAlign: 'right', color: '#666666' },
  arrow: { marginLeft: 4, fontSize: 16, color: '#CCCCCC' },
});
