import { useEffect } from 'react';
import { useLatest } from './useLatest';
import type { Load } from './useLoad';

/** A layer that opens asks again for what could not be loaded before. */
export function useRetryAtOpening(isOpen: boolean, from: Pick<Load<unknown>, 'state' | 'load'>) {
  const retry = useLatest(() => from.state === 'failed' && from.load());
  useEffect(() => {
    if (isOpen) retry();
  }, [isOpen, retry]);
}
