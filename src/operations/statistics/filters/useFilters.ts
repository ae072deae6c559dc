import { useState } from 'react';
import type { Choice } from '../../../kit/form/items/choice';
import { useLoad } from '../../../kit/loading/useLoad';
import { isMarked } from '../../../services/values/isSame';
import { me } from '../../../services/login/session';
import { queryMe, queryStaffForFilter } from '../../../services/staff';
import { querySources } from '../api';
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

/** What several tabs need to know: the screen asks for it once. */
export const useKnown = () => ({
  employee: useLoad(queryMe, [], { onlyAfterChange: true }),
  staff: useLoad(queryStaffForFilter, [], { quiet: true, onlyAfterChange: true }),
  sources: useLoad(querySources, [], { onlyAfterChange: true }),
});

export type Known = ReturnType<typeof useKnown>;

/** What a tab's figures are narrowed by. Who runs no shop sees only what is his or her own. */
export function useFilters(known: Known) {
  const { employee } = known;
  const [chosen, setChosen] = useState<Chosen>(() => ({
    period: StatisticsDateOptions()[0]!,
    source: ALL,
    other: ALL,
  }));
  // Whose figures may be shown is known: before that, none are asked for.
  const isReady = employee.value !== undefined;
  const user = employee.value ?? me();
  const isPlain = !isMarked(user.adminFlag) && !isMarked(user.managerFlag);
  const own = isReady && isPlain ? user : undefined;
  return {
    ...known,
    chosen,
    choose(change: Partial<Chosen>) {
      setChosen((held) => ({ ...held, ...change }));
      if (employee.state === 'failed') employee.load();
    },
    /** The user, when no colleague can be chosen. */
    own,
    staffId: own ? String(own.id ?? '') : chosen.staff?.value,
    isReady,
  };
}

export type Filters = ReturnType<typeof useFilters>;
