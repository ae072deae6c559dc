import { useCallback, useState } from 'react';

/**
 * Has a save wait for a step. `fills` marks one that may bring what is still missing, as an upload
 * does. While it `mayNeverEnd` the user is asked in place of waiting.
 */
export type Hold = <Value>(
  step: Promise<Value>,
  fills?: boolean,
  mayNeverEnd?: () => boolean,
) => Promise<Value>;

/** Knows whether a form is still being filled: what was chosen and is not there yet is lost by leaving, too. */
export function useFilling(holdSave: Hold): { hold: Hold; isFilling: boolean } {
  const [steps, setSteps] = useState(0);
  const hold = useCallback<Hold>(
    (step, fills, mayNeverEnd) => {
      if (fills) {
        const end = () => setSteps((count) => count - 1);
        setSteps((count) => count + 1);
        step.then(end, end);
      }
      return holdSave(step, fills, mayNeverEnd);
    },
    [holdSave],
  );
  return { hold, isFilling: steps > 0 };
}
