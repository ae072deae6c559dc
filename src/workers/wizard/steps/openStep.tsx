/*
 * Puts a small owner component in place of the wizard's screen, so that a step runs with real
 * state and the real `changeAunt`. The step's dispatches change that state, and the returned
 * function reads it from outside.
 */
import { useState, type ComponentType } from 'react';
import { openScreen, type OpenOptions } from '../../../../simulator/phone/openScreen';
import type { Navigation } from '../../../services/navigation/navigation';
import type { AuntCommonOption } from '../../../shared/worker/AuntCommonOption';
import type { AuntRecord } from '../../../shared/worker/records';
import { RouterStackScreen_AuntManage } from '../../screens';
import { changeAunt } from '../auntChange';
import type { OptionStepProps } from './stepProps';

/** For tests: opens one step in the wizard's place, over a record, and gives the record as it is by then. */
export async function openStep(
  Step: ComponentType<OptionStepProps<keyof AuntRecord>>,
  start: AuntRecord,
  auntCommonOption: Partial<AuntCommonOption> = {},
  options?: OpenOptions,
): Promise<() => AuntRecord> {
  // Kept outside the component and set on each render, since a test can't reach the state itself.
  let held = start;
  function Owner({ navigation }: { navigation: Navigation }) {
    const [aunt, setAunt] = useState(start);
    held = aunt;
    return (
      <Step
        navigation={navigation}
        type="edit"
        aunt={aunt}
        dispatch={(change) => setAunt((record) => changeAunt(record, change))}
        hold={(step) => step}
        auntCommonOption={auntCommonOption}
      />
    );
  }
  // The getter has to be replaced before the screen opens, or the real wizard would be drawn.
  const wizard = RouterStackScreen_AuntManage.find(({ name }) => name === 'AuntEdit')!;
  jest.spyOn(wizard, 'component', 'get').mockReturnValue(Owner);
  await openScreen('AuntEdit', {}, options);
  // A function, as the record goes on changing after this returns.
  return () => held;
}
