import { useState } from 'react';
import { isSameRecord } from '../../services/isSameRecord';
import type { AuntRecord } from '../../shared/worker/records';
import { changeAunt, type AuntChange } from './auntChange';

/**
 * The record that the wizard's steps change, beside the record as it was last
 * loaded or saved. What is typed while a save is on its way outlives the answer.
 */
function createWorkingAunt(start: AuntRecord, show: (aunt: AuntRecord) => void) {
  let aunt = start;
  let baseline = start;
  let unsent: AuntChange[] = [];

  function put(next: AuntRecord) {
    aunt = next;
    show(next);
  }

  const isChanged = () => !isSameRecord(aunt, baseline);

  return {
    /** The record as it is by now. */
    current: () => aunt,
    dispatch(change: AuntChange) {
      unsent.push(change);
      put(changeAunt(aunt, change));
    },
    /** The whole record, to be sent now. */
    take(): AuntRecord {
      unsent = [];
      return aunt;
    },
    /** Takes over what the back end holds. */
    settle(stored: AuntRecord) {
      baseline = stored;
      put(unsent.reduce(changeAunt, stored));
      unsent = [];
    },
    restore() {
      unsent = [];
      put(baseline);
    },
    isChanged,
    /** The back end holds the résumé, but not as it is now. */
    isUnsaved: () => !!aunt.id && isChanged(),
  };
}

export function useWorkingAunt(start: AuntRecord) {
  const [aunt, show] = useState(start);
  const [working] = useState(() => createWorkingAunt(start, show));
  return { aunt, working };
}
