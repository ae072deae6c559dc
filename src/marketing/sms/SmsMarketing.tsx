import { View } from 'react-native';
import { TabView } from '../../kit/bars/TabView';
import { useLoad } from '../../kit/loading/useLoad';
import { viewStyle } from '../../look/viewStyle';
import type { ScreenProps } from '../../services/navigation/navigation';
import { queryBalance } from './api';
import { SmsHistoryTab } from './SmsHistoryTab';
import { SmsSendTab } from './SmsSendTab';
import { SmsSettingTab } from './SmsSettingTab';
import { SmsTabBar } from './SmsTabBar';

/** Messages to customers and workers: writing them, those that were sent, and how many are left. */
export function SmsMarketing({ navigation }: ScreenProps<'smsMarketing'>) {
  const balance = useLoad(queryBalance);
  return (
    <View style={viewStyle.style.page}>
      <TabView
        renderTabBar={(bar) => <SmsTabBar {...bar} />}
        pages={[
          { title: '发短信', view: <SmsSendTab balance={balance} navigation={navigation} /> },
          { title: '历史记录', view: <SmsHistoryTab navigation={navigation} /> },
          { title: '设置', view: <SmsSettingTab balance={balance} navigation={navigation} /> },
        ]}
      />
    </View>
  );
}
