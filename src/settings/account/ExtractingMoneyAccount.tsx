import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SegmentTabBar } from '../../kit/bars/SegmentTabBar';
import { TabView } from '../../kit/bars/TabView';
import { useAskToLeave } from '../../kit/leaving/useAskToLeave';
import { navBarToStatusBar } from '../../look/device';
import { viewStyle } from '../../look/viewStyle';
import type { ScreenProps } from '../../services/navigation/navigation';
import { isEmpty } from '../../services/values/checks';
import { AccountFlowTab } from './AccountFlowTab';

/** The shop's two books: its own, and its account on the platform. */
export function ExtractingMoneyAccount({
  navigation,
  route,
}: ScreenProps<'ExtractingMoneyAccount'>) {
  const { messageType } = route.params;
  // Messages are about the platform account.
  const [page, setPage] = useState(() => (isEmpty(messageType) ? 0 : 1));
  const [isTyped, setTyped] = useState(false);
  const back = useAskToLeave(navigation, { isTyped });
  const tab = (type: 0 | 1) => (
    <AccountFlowTab
      type={type}
      isShown={page === type}
      navigation={navigation}
      onTyped={setTyped}
    />
  );
  return (
    <View style={styles.page}>
      <TabView
        initialPage={page}
        onChangeTab={setPage}
        pages={[
          { title: '记账流水', view: tab(0) },
          { title: 'Torvin账户', view: tab(1) },
        ]}
        renderTabBar={(bar) => (
          <SegmentTabBar {...bar} needGoBackBtn goBack={back} tabActiveTextSize={14} />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: navBarToStatusBar(), backgroundColor: viewStyle.background.white },
});
