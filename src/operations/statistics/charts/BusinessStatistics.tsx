/*
 * Shows three chart tabs, for workers, contracts and customers, which differ in nothing but the
 * `kind` they are given. The colleagues and the products are loaded here, above the tabs, so that
 * all three filter panels work from the same two loads.
 */
import { useLoad } from '../../../kit/loading/useLoad';
import type { ScreenProps } from '../../../services/navigation/navigation';
import { queryStaffForFilter } from '../../../services/staff';
import { queryProducts } from '../api';
import { BlueTabView } from '../BlueTabView';
import { BusinessChartTab } from './BusinessChartTab';

/** The company's figures as charts. */
export function BusinessStatistics({ navigation }: ScreenProps<'BusinessStatistics'>) {
  const staff = useLoad(queryStaffForFilter, [], { quiet: true, onlyAfterChange: true });
  const products = useLoad(queryProducts, [], { onlyAfterChange: true });
  const common = { staff, products, navigation };
  return (
    <BlueTabView
      pages={[
        { title: '家政员统计', view: <BusinessChartTab kind={0} {...common} /> },
        { title: '合同统计', view: <BusinessChartTab kind={1} {...common} /> },
        { title: '客户统计', view: <BusinessChartTab kind={2} {...common} /> },
      ]}
    />
  );
}
