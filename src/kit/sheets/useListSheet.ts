import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useLatest } from '../useLatest';
import type { Load } from '../useLoad';

/**
 * A sheet that offers a list. Asked for early, it opens when the list has
 * arrived, but never over another screen. A list that failed is asked again.
 */
export function useListSheet({ state, load }: Pick<Load<unknown>, 'state' | 'load'>) {
  const [isAsked, setAsked] = useState(false);
  const close = useCallback(() => setAsked(false), []);
  // An open one waits with its screen.
  const giveUp = useLatest(() => state !== 'ready' && close());
  useFocusEffect(useCallback(() => () => void giveUp(), [giveUp]));
  return {
    isOpen: isAsked && state !== 'loading',
    isAwaited: isAsked && state === 'loading',
    open: () => {
      if (state === 'failed') load();
      setAsked(true);
    },
    close,
  };
}
