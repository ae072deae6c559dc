import {
  createContext,
  useCallback,
  useContext,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { Platform } from 'react-native';

/*
 * Each layer is a window of its own. An iPhone opens none while another one comes or goes, and the
 * toolkit takes the refused one for shown: it would stay away until its owner closes it. So they
 * take turns there. One that holds others goes last, else it would stay, unseen, and take every touch.
 */

interface PhoneWindow {
  /** The one that it was opened in. */
  outer?: PhoneWindow;
  /** Asked for in an earlier drawing than the one in which another may have closed. */
  isAsked: boolean;
  isOpen: boolean;
  /** When it began to come or to go, until the phone tells that it has. */
  movesSince?: number;
}

/** Milliseconds that a window may need to come or to go. */
const LONGEST = 600;

export const WindowContext = createContext<PhoneWindow | undefined>(undefined);

const windows = new Set<PhoneWindow>();
const watchers = new Set<() => void>();
const tell = () => [...watchers].forEach((watcher) => watcher());
const watch = (watcher: () => void) => {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
};

function areMoving(): boolean {
  const now = Date.now();
  return [...windows].some(({ movesSince = 0 }) => now >= movesSince && now < movesSince + LONGEST);
}

function askFor(own: PhoneWindow, isAsked: boolean): void {
  own.isAsked = isAsked;
  tell();
}

function settle(own: PhoneWindow): void {
  own.movesSince = undefined;
  if (!own.isOpen) windows.delete(own);
  tell();
}

function move(own: PhoneWindow, isOpen: boolean): void {
  const since = Date.now();
  Object.assign(own, { isOpen, movesSince: since });
  windows.add(own);
  // A layer whose owner has gone is told nothing.
  setTimeout(() => own.movesSince === since && settle(own), LONGEST);
  tell();
}

/** Whether the window of a layer is open by now, and what its `Modal` tells. */
export function useWindow(isWanted: boolean) {
  const outer = useContext(WindowContext);
  const [own] = useState<PhoneWindow>(() => ({ outer, isAsked: false, isOpen: false }));
  const isIphone = Platform.OS === 'ios';
  const isOpen = useSyncExternalStore(
    watch,
    useCallback(() => {
      if (!isIphone) return isWanted;
      if (own.isOpen) return isWanted || [...windows].some((inner) => inner.outer === own);
      return isWanted && own.isAsked && !areMoving();
    }, [isIphone, isWanted, own]),
  );
  useLayoutEffect(() => {
    if (isIphone) askFor(own, isWanted);
  }, [isIphone, isWanted, own]);
  useLayoutEffect(() => {
    if (!isIphone || !isOpen) return;
    move(own, true);
    return () => move(own, false);
  }, [isIphone, isOpen, own]);
  const end = useCallback(() => settle(own), [own]);
  return { own, isOpen, end };
}

/**
 * Done when no layer is on its way any more: what the host shows must not come above one that
 * leaves, and would go with it. One that was told to close just now is drawn first.
 */
export async function windowsSettled(): Promise<void> {
  await new Promise((resolve) => setTimeout(resolve));
  if (!areMoving()) return;
  await new Promise<void>((resolve) => {
    const stop = watch(() => {
      if (areMoving()) return;
      stop();
      resolve();
    });
  });
}
