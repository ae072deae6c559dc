import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SegmentTabBar } from '../../kit/bars/SegmentTabBar';
import { TabView } from '../../kit/bars/TabView';
import { navBarToStatusBar } from '../../look/device';
import { viewStyle } from '../../look/viewStyle';
import { useAskToLeave } from '../../kit/useAskToLeave';
import type { ScreenProps } from '../../services/navigation';
import { PAID, RECEIVED } from '../../shared/books/books';
import { ReceiptPaymentForm } from './ReceiptPaymentForm';

/** Books money that came from a client or worker, or went there. */
export function MoreCollectMoney({ navigation, route }: ScreenProps<'MoreCollectMoney'>) {
  const [isReceiptBegun, setReceiptBegun] = useState(false);
  const [isPaymentBegun, setPaymentBegun] = useState(false);
  const goBack = useAskToLeave(navigation, { isReceiptBegun, isPaymentBegun });
  const form = { navigation, source: route.params };
  return (
    <View style={styles.page}>
      <TabView
        pages={[
          {
            title: '收钱',
            view: (
              <ReceiptPaymentForm {...form} operationType={RECEIVED} onBegun={setReceiptBegun} />
            ),
          },
          {
            title: '付钱',
            view: <ReceiptPaymentForm {...form} operationType={PAID} onBegun={setPaymentBegun} />,
          },
        ]}
        renderTabBar={(bar) => (
          <SegmentTabBar {...bar} needGoBackBtn goBack={goBack} tabActiveTextSize={14} />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: navBarToStatusBar(), backgroundColor: viewStyle.background.white },
});
