import { useCallback, useLayoutEffect, useRef } from 'react';

/** Tells what ends later whether its owner has gone by then. */
export function useIsGone(): () => boolean {
  const isGone = useRef(false);
  useLayoutEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);
  return useCallback(() => isGone.current, []);
}
