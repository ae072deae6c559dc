/*
 * Each layer is a window of its own. An iPhone opens and closes none while another one comes or
 * goes, and opens none beside another; the toolkit takes the refused one for shown, or for gone. So
 * the windows queue up there, and one at a time comes or goes. A window that holds others goes
 * last, else it would stay, unseen, and take every touch. Nor does one open beside a window of the
 * host's, such as its alert: it is tried again until that has gone.
 */

export interface PhoneWindow {
  /** The window within which it opens. */
  outer?: PhoneWindow;
  isShown?: boolean;
}

/** Milliseconds that a window may need for each step of its coming, or to go. */
const STEP = 1000;

/** The same for one that goes without a word: its owner has left, or the phone has refused it. */
const SILENT = 600;

/** Those that their owners want to see, oldest first. */
const wanted = new Set<PhoneWindow>();
/** What each window that the phone has does by now, and until when. Each opens within the one before it. */
const states = new Map<PhoneWindow, { state: 'coming' | 'shown' | 'going'; end: number }>();
const watchers = new Set<() => void>();

export const watchWindows = (watcher: () => void): (() => void) => {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
};

const stateOf = (own: PhoneWindow) => states.get(own)?.state;

export const isOpenWindow = (own: PhoneWindow): boolean =>
  stateOf(own) === 'coming' || stateOf(own) === 'shown';

export function areWindowsMoving(): boolean {
  const now = Date.now();
  return [...states.values()].some(({ end }) => now < end && now >= end - STEP);
}

/** Whether a window is to be open: it goes with the one within which it stands. */
const isDue = (own: PhoneWindow): boolean => wanted.has(own) && (!own.outer || isDue(own.outer));

/** Without a word of the phone one that goes has gone by the end, and one that comes was refused. */
function move(own: PhoneWindow, state: 'coming' | 'going', longest = STEP): void {
  const moving = { state, end: Date.now() + longest };
  states.set(own, moving);
  setTimeout(() => {
    if (states.get(own) !== moving) return;
    if (state === 'going') states.delete(own);
    else {
      move(own, 'going', SILENT);
      // Others have their turn first.
      if (wanted.delete(own)) wanted.add(own);
    }
    takeTurn();
  }, longest);
}

/** Lets the next window come or go, unless one still does. */
function takeTurn(): void {
  const top = [...states.keys()].findLast(isOpenWindow);
  if (!areWindowsMoving()) {
    const next = [...wanted].find((own) => own.outer === top && !isOpenWindow(own) && isDue(own));
    if (top && !isDue(top)) move(top, 'going');
    else if (next) move(next, 'coming');
  }
  [...watchers].forEach((watcher) => watcher());
}

/**
 * A window that comes has been drawn, or let in by the phone: its time begins anew. One that was
 * told to go while it still comes would stay for ever.
 */
export function windowComes(own: PhoneWindow): void {
  if (stateOf(own) === 'coming') move(own, 'coming');
}

export function wantWindow(own: PhoneWindow, isWanted: boolean): void {
  if (isWanted) wanted.add(own);
  else wanted.delete(own);
  takeTurn();
}

/** The phone has shown a window, or taken it away. A window that closes while it still comes is told as shown first. */
export function windowMoved(own: PhoneWindow, isShown: boolean): void {
  own.isShown = isShown;
  if (isShown && stateOf(own) === 'coming') states.set(own, { state: 'shown', end: 0 });
  if (!isShown && stateOf(own) === 'going') states.delete(own);
  takeTurn();
}

/** A window whose owner goes is closed by the toolkit at once, whosever turn it is. */
export function dropWindow(own: PhoneWindow): void {
  wanted.delete(own);
  if (isOpenWindow(own)) move(own, 'going', SILENT);
  takeTurn();
}
