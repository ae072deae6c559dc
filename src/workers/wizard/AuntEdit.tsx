import { useState } from 'react';
import type { ScreenProps } from '../../services/navigation';
import type { WizardParams } from './useWizard';
import { Wizard } from './Wizard';

const isSameTask = (a: WizardParams, b: WizardParams) =>
  String(a.id) === String(b.id) && (a.type ?? 'add') === (b.type ?? 'add');

/**
 * The résumé wizard. Brought back for another résumé, or after its own was
 * finished, it starts anew; else it keeps what was typed and the parameters
 * that the new caller does not name.
 */
export function AuntEdit({ navigation, route }: ScreenProps<'AuntEdit'>) {
  const [last, setLast] = useState(route.params);
  const [task, setTask] = useState({ number: 0, params: route.params, isFinished: false });
  if (route.params !== last) {
    const params = route.params;
    const goesOn = !task.isFinished && isSameTask(task.params, params);
    setLast(route.params);
    setTask(
      goesOn
        ? { ...task, params: { ...task.params, ...params } }
        : { number: task.number + 1, params, isFinished: false },
    );
  }
  return (
    <Wizard
      key={task.number}
      navigation={navigation}
      params={task.params}
      isFinished={task.isFinished}
      onFinished={() => setTask((held) => ({ ...held, isFinished: true }))}
    />
  );
}
