import { AddRemindForm } from '../../shared/reminders/AddRemindForm';
import { leaveWhenShown, type ScreenProps } from '../../services/navigation';

/** Adds a reminder about one lead. */
export const AddClueRemind = ({ navigation, route }: ScreenProps<'AddClueRemind'>) => (
  <AddRemindForm
    clueDetail={route.params.clueDetail}
    callback={(ok, remind) => {
      leaveWhenShown(navigation);
      route.params.callback?.(ok, { ...remind });
    }}
  />
);
