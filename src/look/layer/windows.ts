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
 * Each layer is a window of its own. An iPhone opens and closes none while another one comes or
 * goes, and opens none beside another; the toolkit takes the refused one for shown, or for gone. So
 * they take turns there, one at a time. One that holds others goes last, else it would stay,
 * unseen, and take every touch.
 */

interface PhoneWindow {
  /** The one that it was opened in. */
  outer?: PhoneWindow;
  isWanted: boolean;
  isOpen: boolean;
  /** When it began to come or to go, until the phone tells that it has. */
  movesSince?: number;
}

/** Milliseconds that a window may need to come or to go. */
const LONGEST = 600;

export const WindowContext = createContext<PhoneWindow | undefined>(undefined);

/** Those that are wanted, open or on their way, oldest first. */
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

/** What stands in a window goes with it. */
const isDue = ({ isWanted, outer }: PhoneWindow): boolean => isWanted && (!outer || isDue(outer));

/** The one whose turn it is to come or to go. */
function nextToMove(): PhoneWindow | undefined {
  if (areMoving()) return undefined;
  const all = [...windows];
  const top = all.find(
    (own) => own.isOpen && !all.some((inner) => inner.isOpen && inner.outer === own),
  );
  if (top && !isDue(top)) return top;
  return all.find((own) => !own.isOpen && own.outer === top && isDue(own));
}

function want(own: PhoneWindow, isWanted: boolean): void {
  own.isWanted = isWanted;
  if (isWanted) windows.add(own);
  else if (!own.isOpen && !own.movesSince) windows.delete(own);
  tell();
}

function settle(own: PhoneWindow): void {
  own.movesSince = undefined;
  if (!own.isOpen && !own.isWanted) windows.delete(own);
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
  const [own] = useState<PhoneWindow>(() => ({ outer, isWanted: false, isOpen: false }));
  const isIphone = Platform.OS === 'ios';
  const isOpen = useSyncExternalStore(
    watch,
    useCallback(
      () => (isIphone ? own.isOpen !== (nextToMove() === own) : isWanted),
      [isIphone, isWanted, own],
    ),
  );
  useLayoutEffect(() => {
    if (!isIphone || !isWanted) return;
    want(own, true);
    return () => want(own, false);
  }, [isIphone, isWanted, own]);
  useLayoutEffect(() => {
    if (!isIphone || !isOpen) return;
    move(own, true);
    return () => move(own, false);
  }, [isIphone, isOpen, own]);
  // One that closes while it still comes is told as shown before it has gone.
  const hasCome = useCallback(() => own.isOpen && settle(own), [own]);
  const hasGone = useCallback(() => !own.isOpen && settle(own), [own]);
  return { own, isOpen, hasCome, hasGone };
}

/**
 * Done when no layer is on its way any more: what the host shows must not come above one that
 * leaves, and would go with it. One that was told to close just now is drawn first.
 */
export async function windowsSettled(): Promise<void> {
  await new Promise((resolve) => setTimeout(resolve));
  const areSettled = () => !areMoving() && !nextToMove();
  if (areSettled()) return;
  await new Promise<void>((resolve) => {
    const stop = watch(() => {
      if (!areSettled()) return;
      stop();
      resolve();
    });
  });
}
