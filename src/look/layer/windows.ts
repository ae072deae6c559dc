import {
  createContext,
  useCallback,
  useContext,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { Platform } from 'react-native';
import {
  areWindowsMoving,
  dropWindow,
  isOpenWindow,
  type PhoneWindow,
  wantWindow,
  watchWindows,
  windowComes,
  windowMoved,
} from './windowQueue';

export const WindowContext = createContext<PhoneWindow | undefined>(undefined);

/** Whether the window of a layer is open by now, and what its `Modal` tells. */
export function useWindow(isWanted: boolean) {
  const outer = useContext(WindowContext);
  const [own] = useState<PhoneWindow>(() => ({ outer }));
  const isIphone = Platform.OS === 'ios';
  const isOpen = useSyncExternalStore(
    watchWindows,
    useCallback(
      // Of two that open in one moment, an Android phone may put the inner one below the outer one.
      () => (isIphone ? isOpenWindow(own) : isWanted && (!own.outer || !!own.outer.isShown)),
      [isIphone, isWanted, own],
    ),
  );
  useLayoutEffect(() => {
    if (isIphone) wantWindow(own, isWanted);
  }, [isIphone, isWanted, own]);
  useLayoutEffect(() => (isIphone ? () => dropWindow(own) : undefined), [isIphone, own]);
  const comes = useCallback(() => windowComes(own), [own]);
  useLayoutEffect(() => {
    if (isOpen) comes();
  }, [isOpen, comes]);
  const hasCome = useCallback(() => windowMoved(own, true), [own]);
  const hasGone = useCallback(() => windowMoved(own, false), [own]);
  // An Android phone takes it away at once, and does not tell.
  useLayoutEffect(() => (isIphone || !isOpen ? undefined : hasGone), [isIphone, isOpen, hasGone]);
  return { own, isOpen, comes, hasCome, hasGone };
}

/** Milliseconds in which those on their way have come or gone. One that the phone refuses goes on trying. */
const SETTLING = 2000;

/**
 * Done when no layer is on its way any more: what the host shows must not come above one that
 * leaves, and would go with it. A layer that was told to close just now is drawn first.
 */
export async function windowsSettled(): Promise<void> {
  await new Promise((resolve) => setTimeout(resolve));
  if (!areWindowsMoving()) return;
  await new Promise<void>((resolve) => {
    const end = () => {
      stop();
      clearTimeout(timer);
      resolve();
    };
    const stop = watchWindows(() => areWindowsMoving() || end());
    const timer = setTimeout(end, SETTLING);
  });
}
