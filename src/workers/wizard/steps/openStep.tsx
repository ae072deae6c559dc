import { useState, type ComponentType } from 'react';
import { openStack } from '../../../home/account/testStack';
import type { Navigation } from '../../../services/navigation';
import type { AuntCommonOption } from '../../AuntCommonOption';
import type { AuntRecord } from '../../records';
import { AddCareer } from '../AddCareer';
import { AddFamilyMember } from '../AddFamilyMember';
import { changeAunt } from '../auntChange';
import type { OptionStepProps } from './stepProps';

/** For tests: opens one step over a record, and gives the record as it is by then. */
export async function openStep(
  Step: ComponentType<OptionStepProps>,
  start: AuntRecord,
  auntCommonOption: Partial<AuntCommonOption> = {},
): Promise<() => AuntRecord> {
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
        auntCommonOption={auntCommonOption}
      />
    );
  }
  await openStack('AuntEdit', {}, [
    { name: 'AuntEdit', component: Owner, options: { title: '' } },
    { name: 'AddCareer', component: AddCareer, options: { title: '' } },
    { name: 'AddFamilyMember', component: AddFamilyMember, options: { title: '' } },
  ]);
  return () => held;
}
