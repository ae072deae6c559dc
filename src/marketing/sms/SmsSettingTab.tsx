import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { NoDataView } from '../../kit/list/NoDataView';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import type { Load } from '../../kit/loading/useLoad';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { timeTool } from '../../services/publicTool/timeTool';
import { queryBalanceRecords } from './api';
import type { SmsBalanceRecord } from './records';

interface SmsSettingTabProps {
  balance: Load<number>;
  navigation: Navigation;
}

/** Messages that are left, and what they went for. */
export function SmsSettingTab({ balance, navigation }: SmsSettingTabProps) {
  const records = usePages({}, queryBalanceRecords, { loading: '加载中...' });
  const refresh = () => {
    balance.load();
    records.refresh();
  };
  return (
    <View style={viewStyle.style.page}>
      <View style={styles.band}>
        <Text style={text.row}>{`短信包剩余： ${balance.value ?? '--'} 条`}</Text>
        {!globalValueConfig.iosReview && (
          <Button
            outlined
            title="充值"
            onPress={() => pageTool.navigate(navigation, 'SmsMarketingPay')}
          />
        )}
      </View>
      <PagedRows
        pages={records}
        onRefresh={refresh}
        empty={<NoDataView content="暂无历史记录" />}
        renderItem={(record) => <SmsBalanceRecordCell item={record} />}
      />
    </View>
  );
}

const SmsBalanceRecordCell = ({ item }: { item: SmsBalanceRecord }) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <Text style={text.hint}>{timeTool.YYYY_MM_DD_HH_mm_ss(item.addTime)}</Text>
      <Text style={text.body}>{item.title}</Text>
    </View>
    <Text style={text.hint}>{`剩余短信结余${item.balance ?? 0}条`}</Text>
  </View>
);

const { text, space, grey, background } = viewStyle;

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 60,
    marginVertical: space.block,
    paddingHorizontal: space.edge,
    backgroundColor: background.white,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    padding: space.edge,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: grey.line,
    backgroundColor: background.white,
  },
  texts: { flex: 1, rowGap: space.line },
});
