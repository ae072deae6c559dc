import { StyleSheet } from 'react-native';
import { WhiteTabBar } from '../../kit/bars/WhiteTabBar';
import { TabView } from '../../kit/bars/TabView';
import { viewStyle } from '../../look/viewStyle';
import { getAuntCallName } from '../../services/auntCallName';
import type { ScreenProps } from '../../services/navigation';
import { AuntStatisticsTab } from './tabs/AuntStatisticsTab';
import { BrowseStatisticsTab } from './tabs/BrowseStatisticsTab';
import { ClueStatisticsTab } from './tabs/ClueStatisticsTab';
import { ContractStatisticsTab } from './tabs/ContractStatisticsTab';
import { SurveyStatisticsTab } from './tabs/SurveyStatisticsTab';

/** The company's figures. */
export const Statistics = ({ navigation, route }: ScreenProps<'statistics'>) => (
  <TabView
    style={viewStyle.style.page}
    initialPage={route.params.swithIndex}
    renderTabBar={(bar) => <WhiteTabBar {...bar} style={styles.bar} />}
    pages={[
      { title: '概况', view: <SurveyStatisticsTab /> },
      { title: '合同', view: <ContractStatisticsTab /> },
      { title: getAuntCallName(), view: <AuntStatisticsTab navigation={navigation} /> },
      { title: '客户', view: <ClueStatisticsTab /> },
      { title: '浏览量', view: <BrowseStatisticsTab /> },
    ]}
  />
);

const styles = StyleSheet.create({ bar: { height: 48 } });
