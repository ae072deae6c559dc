import { useEffect } from 'react';
import type { Navigation } from '../../services/navigation/navigation';
import { useLatest } from '../useLatest';

/** Runs `leave` when the screen is left, be it by the header, the back key or a swipe. */
export function useOnLeave(navigation: Navigation, leave: () => void): void {
  const latest = useLatest(leave);
  useEffect(() => navigation.addListener('beforeRemove', latest), [navigation, latest]);
}
