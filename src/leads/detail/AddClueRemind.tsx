import { useState } from 'react';
import { useAskToLeave } from '../../kit/leaving/useAskToLeave';
import { AddRemindForm } from '../../shared/reminders/AddRemindForm';
import { leaveWhenShown, type ScreenProps } from '../../services/navigation/navigation';

/** Adds a reminder about one lead. */
export function AddClueRemind({ navigation, route }: ScreenProps<'AddClueRemind'>) {
  const [isBegun, setBegun] = useState(false);
  const back = useAskToLeave(navigation, { isBegun });
  return (
    <AddRemindForm
      clueDetail={route.params.clueDetail}
      onBegun={setBegun}
      close={back}
      callback={(ok, remind) => {
        leaveWhenShown(navigation);
        route.params.callback?.(ok, { ...remind });
      }}
    />
  );
}
