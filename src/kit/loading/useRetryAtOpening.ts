import { useEffect } from 'react';
import { useLatest } from '../useLatest';
import type { Load } from './useLoad';

/**
 * A layer that opens asks again for what could not be loaded before. What it is
 * opened for may stand in place of a flag, anew each time.
 */
export function useRetryAtOpening(isOpen: unknown, from: Pick<Load<unknown>, 'state' | 'load'>) {
  const retry = useLatest(() => from.state === 'failed' && from.load());
  useEffect(() => {
    if (isOpen) retry();
  }, [isOpen, retry]);
}
