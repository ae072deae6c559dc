import type { ScreenProps } from '../../../services/navigation';
import { BlueTabView } from '../BlueTabView';
import { BusinessChartTab } from './BusinessChartTab';

/** The company's figures as charts. */
export const BusinessStatistics = ({ navigation }: ScreenProps<'BusinessStatistics'>) => (
  <BlueTabView
    pages={[
      { title: '家政员统计', view: <BusinessChartTab kind={0} navigation={navigation} /> },
      { title: '合同统计', view: <BusinessChartTab kind={1} navigation={navigation} /> },
      { title: '客户统计', view: <BusinessChartTab kind={2} navigation={navigation} /> },
    ]}
  />
);
