import type { ScreenProps } from '../../services/navigation/navigation';
import { queryOrder } from '../../shared/order/api';
import { updateAfterSaleRemark } from './api';
import { RemarkForm } from '../pieces/RemarkForm';

/** What the company notes after the sale, for itself alone. */
export const SaleRemarked = ({ navigation, route }: ScreenProps<'SaleRemarked'>) => (
  <RemarkForm
    navigation={navigation}
    title="售后备注"
    placeholder="备注信息仅商家可见"
    remark={route.params.remark}
    read={() => queryOrder(route.params.orderId)}
    remarkOf={({ afterSaleRemark }) => afterSaleRemark}
    save={(remark) => updateAfterSaleRemark(route.params.orderId, remark)}
  />
);
