import { useEffect } from 'react';
import { goBackIfShown, type Navigation } from '../../services/navigation/navigation';

/** Time to read the reason. */
const READING = 1000;

/** Leaves a screen that has nothing to show, unless that changes while the reason is read. */
export function useLeaveIf(navigation: Navigation, isPointless: boolean): void {
  useEffect(() => {
    if (!isPointless) return;
    const leaving = setTimeout(() => goBackIfShown(navigation), READING);
    return () => clearTimeout(leaving);
  }, [isPointless, navigation]);
}
