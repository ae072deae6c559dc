import { useState } from 'react';
import type { Choice } from '../../../kit/form/items/choice';
import { useLoad } from '../../../kit/useLoad';
import { isSame } from '../../../services/isSame';
import { queryMe, type EmployeeRecord } from '../../../services/staff';
import { StatisticsDateOptions, type PeriodOption } from './StatisticsDateOptions';

export const ALL: Choice = { text: '全部', value: '' };

interface Chosen {
  period: PeriodOption;
  /** Missing until somebody is chosen. */
  staff?: Choice;
  source: Choice;
  /** What only this tab can be narrowed by. */
  other: Choice;
}

const isPlain = ({ adminFlag, managerFlag }: EmployeeRecord) =>
  isSame(adminFlag, 0) && isSame(managerFlag, 0);

/** What a tab's figures are narrowed by. Who runs no shop sees only what is his or her own. */
export function useFilters() {
  const employee = useLoad(queryMe);
  const [chosen, setChosen] = useState<Chosen>(() => ({
    period: StatisticsDateOptions()[0]!,
    source: ALL,
    other: ALL,
  }));
  const own = employee.value && isPlain(employee.value) ? employee.value : undefined;
  return {
    chosen,
    choose(change: Partial<Chosen>) {
      setChosen((held) => ({ ...held, ...change }));
      if (employee.state === 'failed') employee.load();
    },
    /** The user, when no colleague can be chosen. */
    own,
    staffId: own ? String(own.id) : chosen.staff?.value,
    /** Whose figures may be shown is known: before that, none are asked for. */
    isReady: employee.value !== undefined,
    employee,
  };
}

export type Filters = ReturnType<typeof useFilters>;
