import { useCallback, useRef } from 'react';

/**
 * Lets a button act once: `once(() => request.post(…))` sends, and every later
 * press does nothing until the request has failed or the screen is gone. A
 * dropped press never settles, so whatever waits for its answer does not run.
 * On a screen that stays after a success, `reusable` frees the button then too.
 */
export function useOnce({ reusable = false } = {}) {
  const taken = useRef(false);
  return useCallback(
    async <T>(run: () => Promise<T>): Promise<T> => {
      if (taken.current) return new Promise<never>(() => {});
      taken.current = true;
      try {
        const answer = await run();
        taken.current = !reusable;
        return answer;
      } catch (error) {
        taken.current = false;
        throw error;
      }
    },
    [reusable],
  );
}
