import { BlueTabView } from '../BlueTabView';
import { MonthStatisticsTable } from './MonthStatisticsTable';

/** Visits of each kind of shared page, day by day. */
export const TrafficStatistics = () => (
  <BlueTabView
    pages={[
      { title: '分享简历', view: <MonthStatisticsTable type={0} /> },
      { title: '微网站', view: <MonthStatisticsTable type={1} /> },
      { title: '文章', view: <MonthStatisticsTable type={2} /> },
      { title: '活动', view: <MonthStatisticsTable type={3} /> },
    ]}
  />
);
