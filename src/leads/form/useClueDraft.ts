import { useState } from 'react';
import type { ClueDraft, Family, Requirement } from './clueDraft';

/** The lead that a form works on. Its functions also serve choices that are made on later screens. */
export function useClueDraft(given: ClueDraft) {
  const [opened] = useState(given);
  const [clue, setClue] = useState(opened);
  const [isTyped, setTyped] = useState(false);

  const change = (fields: Partial<ClueDraft>) => setClue((held) => ({ ...held, ...fields }));
  return {
    /** The lead as it was before any change. */
    opened,
    clue,
    change,
    changeRequirement: (fields: Requirement) =>
      setClue((held) => ({ ...held, requireParam: { ...held.requireParam, ...fields } })),
    changeFamily: (fields: Family) =>
      setClue((held) => ({ ...held, customerParam: { ...held.customerParam, ...fields } })),
    /** As `change`, for what the user is asked about before it is lost. */
    type: (fields: Partial<ClueDraft>) => {
      setTyped(true);
      change(fields);
    },
    isTyped,
    setTyped,
  };
}
