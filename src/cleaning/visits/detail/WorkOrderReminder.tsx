import type { ScreenProps } from '../../../services/navigation/navigation';
import { queryWorkOrder, updateNotes } from '../api';
import { RemarkForm } from '../../pieces/RemarkForm';

/** What the workers should know at this one visit. */
export const WorkOrderReminder = ({ navigation, route }: ScreenProps<'WorkOrderReminder'>) => (
  <RemarkForm
    navigation={navigation}
    title="服务提醒"
    placeholder="提醒服务人员服务注意事项，如需提前和客服联系"
    remark={route.params.remark}
    read={() => queryWorkOrder(route.params.orderId)}
    remarkOf={({ notes }) => notes}
    save={(notes) => updateNotes(route.params.orderId, notes)}
  />
);
