import { useState } from 'react';
import { isSameRecord } from '../../services/isSameRecord';
import type { AuntRecord } from '../../shared/worker/records';
import { changeAunt, type AuntChange } from './auntChange';

/** Milliseconds after which the back end surely gives what was saved. */
const SETTLING = 2000;

/**
 * The record that the wizard's steps change, beside the record as it was last
 * loaded or saved. What is typed while a save is on its way outlives the answer.
 */
function createWorkingAunt(start: AuntRecord, show: (aunt: AuntRecord) => void) {
  let aunt = start;
  let baseline = start;
  let settled = Date.now();
  /** What was changed since then, and how many of these changes a save has taken along. */
  let changes: AuntChange[] = [];
  let taken = 0;

  function put(next: AuntRecord) {
    aunt = next;
    show(next);
  }

  function follow(stored: AuntRecord) {
    baseline = stored;
    settled = Date.now();
    put(changes.reduce(changeAunt, stored));
  }
  function drop(count: number) {
    changes = changes.slice(count);
    taken = 0;
  }

  const isChanged = () => !isSameRecord(aunt, baseline);

  return {
    /** The record as it is by now. */
    current: () => aunt,
    dispatch(change: AuntChange) {
      changes.push(change);
      put(changeAunt(aunt, change));
    },
    /** The whole record, to be sent now. */
    take(): AuntRecord {
      taken = changes.length;
      return aunt;
    },
    /** Takes over what the back end has answered to a save. */
    settle(stored: AuntRecord) {
      drop(taken);
      follow(stored);
    },
    /** Takes over what a colleague has stored meanwhile, but for what was changed here. */
    follow,
    /** A colleague may have stored it anew. Right after a save it may still be read as it was before. */
    mayBeOld: () => !!aunt.id && Date.now() - settled > SETTLING,
    restore() {
      drop(changes.length);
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
