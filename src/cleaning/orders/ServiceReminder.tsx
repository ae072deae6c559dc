import type { ScreenProps } from '../../services/navigation/navigation';
import { queryOrder } from '../../shared/order/api';
import { updateServiceRemark } from './api';
import { RemarkForm } from '../pieces/RemarkForm';

/** What the workers should know at every visit of an order. */
export const ServiceReminder = ({ navigation, route }: ScreenProps<'ServiceReminder'>) => (
  <RemarkForm
    navigation={navigation}
    title="服务提醒(服务人员可见)"
    placeholder="提醒服务人员服务注意事项，如需提前和客服联系"
    remark={route.params.remark}
    read={() => queryOrder(route.params.orderId)}
    remarkOf={({ serviceRemark }) => serviceRemark}
    save={(remark) => updateServiceRemark(route.params.orderId, remark)}
  />
);
