import { StyleSheet } from 'react-native';
import { WhiteTabBar } from '../../kit/bars/WhiteTabBar';
import { TabView } from '../../kit/bars/TabView';
import { viewStyle } from '../../look/viewStyle';
import { getAuntCallName } from '../../services/login/auntCallName';
import type { ScreenProps } from '../../services/navigation/navigation';
import { useKnown } from './filters/useFilters';
import { AuntStatisticsTab } from './tabs/AuntStatisticsTab';
import { BrowseStatisticsTab } from './tabs/BrowseStatisticsTab';
import { ClueStatisticsTab } from './tabs/ClueStatisticsTab';
import { ContractStatisticsTab } from './tabs/ContractStatisticsTab';
import { SurveyStatisticsTab } from './tabs/SurveyStatisticsTab';

/** The company's figures. */
export function Statistics({ navigation, route }: ScreenProps<'statistics'>) {
  const known = useKnown();
  return (
    <TabView
      style={viewStyle.style.page}
      initialPage={Number(route.params.swithIndex ?? 0)}
      renderTabBar={(bar) => <WhiteTabBar {...bar} style={styles.bar} />}
      pages={[
        { title: '概况', view: <SurveyStatisticsTab known={known} navigation={navigation} /> },
        { title: '合同', view: <ContractStatisticsTab known={known} /> },
        {
          title: getAuntCallName(),
          view: <AuntStatisticsTab known={known} navigation={navigation} />,
        },
        { title: '客户', view: <ClueStatisticsTab known={known} /> },
        { title: '浏览量', view: <BrowseStatisticsTab /> },
      ]}
    />
  );
}

const styles = StyleSheet.create({ bar: { height: 48 } });
