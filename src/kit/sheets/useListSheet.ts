import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useLatest } from '../useLatest';
import type { Load } from '../loading/useLoad';

/** Gives up the one that was asked for last, unless it has opened. */
let giveUpLast = () => {};

/**
 * A sheet that offers a list. Asked for early, it opens when the list has arrived, but never
 * over another screen, nor once another one was asked for. A list that failed is asked again.
 * What is opened by a call, and not drawn with the screen, is opened by `show`.
 */
export function useListSheet(
  { state, load, value }: Pick<Load<unknown>, 'state' | 'load'> & { value?: unknown },
  show?: () => void,
) {
  const [isAsked, setAsked] = useState(false);
  const close = useCallback(() => setAsked(false), []);
  // An open one waits with its screen.
  const giveUp = useLatest(() => state !== 'ready' && close());
  useFocusEffect(useCallback(() => () => void giveUp(), [giveUp]));
  const isOpen = isAsked && state !== 'loading';
  const showOnce = useLatest(() => {
    if (!show) return;
    close();
    // What was read before stays over a failure.
    if (state === 'ready' || value) show();
  });
  useEffect(() => {
    if (isOpen) showOnce();
  }, [isOpen, showOnce]);
  return {
    isOpen,
    isAwaited: isAsked && state === 'loading',
    open: () => {
      giveUpLast();
      giveUpLast = giveUp;
      if (state === 'failed') load();
      setAsked(true);
    },
    close,
  };
}
