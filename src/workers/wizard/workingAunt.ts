import { useState } from 'react';
import { isEqual, mergedRecord } from '../../services/values/mergedRecord';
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
  /** What the last save has taken along. */
  let sent = start;
  let settled = Date.now();

  function put(next: AuntRecord) {
    aunt = next;
    show(next);
  }

  /** Puts what was changed here since `base` over what is stored by now. */
  function follow(stored: AuntRecord, base = baseline) {
    // What was sent may be stored, though the answer was lost: what was taken back since stays so.
    const next = mergedRecord(sent, aunt, mergedRecord(base, sent, stored));
    baseline = stored;
    sent = stored;
    settled = Date.now();
    put(next);
  }

  const isChanged = () => !isEqual(aunt, baseline);

  return {
    /** The record as it is by now. */
    current: () => aunt,
    dispatch: (change: AuntChange) => put(changeAunt(aunt, change)),
    /** The whole record, to be sent now. */
    take(): AuntRecord {
      sent = aunt;
      return aunt;
    },
    /** Takes over what the back end has answered to a save. */
    settle: (stored: AuntRecord) => follow(stored, sent),
    /** Takes over what a colleague has stored meanwhile, but for what was changed here. */
    follow: (stored: AuntRecord) => follow(stored),
    /** A colleague may have stored it anew. Right after a save it may still be read as it was before. */
    mayBeOld: () => !!aunt.id && Date.now() - settled > SETTLING,
    restore() {
      sent = baseline;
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
