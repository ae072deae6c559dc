import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useLatest } from '../useLatest';

/** Runs `renew` each time the screen comes back to the front, but not when it opens. */
export function useAtReturn(renew: () => void): void {
  const latest = useLatest(renew);
  const hasLeft = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (hasLeft.current) latest();
      return () => {
        hasLeft.current = true;
      };
    }, [latest]),
  );
}
