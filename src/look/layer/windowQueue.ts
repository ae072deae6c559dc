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
/** Those that the phone was told to open, each within the one before it. */
const open: PhoneWindow[] = [];
/** Those that come or go, with the time at which each must have ended. */
const moving = new Map<PhoneWindow, number>();
const watchers = new Set<() => void>();

export const watchWindows = (watcher: () => void): (() => void) => {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
};

const tellWatchers = () => [...watchers].forEach((watcher) => watcher());

export const isOpenWindow = (own: PhoneWindow): boolean => open.includes(own);

export function areWindowsMoving(): boolean {
  const now = Date.now();
  return [...moving.values()].some((end) => now < end && now >= end - STEP);
}

/** Whether a window is to be open: it goes with the one within which it stands. */
const isDue = (own: PhoneWindow): boolean => wanted.has(own) && (!own.outer || isDue(own.outer));

function begin(own: PhoneWindow, longest = STEP): void {
  const last = Date.now() + longest;
  moving.set(own, last);
  setTimeout(() => {
    if (moving.get(own) !== last) return;
    if (isOpenWindow(own)) letGo(own);
    else end(own);
  }, longest);
}

/**
 * A window that comes has been drawn, or let in by the phone: its time begins anew. One that was
 * told to go while it still comes would stay for ever.
 */
export function windowComes(own: PhoneWindow): void {
  if (moving.has(own) && isOpenWindow(own)) begin(own);
}

/** The phone has refused it: others have their turn first. */
function letGo(own: PhoneWindow): void {
  open.splice(open.indexOf(own), 1);
  if (wanted.delete(own)) wanted.add(own);
  begin(own, SILENT);
  takeTurn();
}

function end(own: PhoneWindow): void {
  moving.delete(own);
  takeTurn();
}

/** Lets the next window come or go, unless one still does. */
function takeTurn(): void {
  const top = open.at(-1);
  if (!areWindowsMoving()) {
    const next = [...wanted].find((own) => own.outer === top && !isOpenWindow(own) && isDue(own));
    if (top && !isDue(top)) begin(open.pop()!);
    else if (next) {
      open.push(next);
      begin(next);
    }
  }
  tellWatchers();
}

export function wantWindow(own: PhoneWindow, isWanted: boolean): void {
  if (isWanted) wanted.add(own);
  else wanted.delete(own);
  takeTurn();
}

/** The phone has shown a window, or taken it away. A window that closes while it still comes is told as shown first. */
export function windowMoved(own: PhoneWindow, isShown: boolean): void {
  own.isShown = isShown;
  if (moving.has(own) && isOpenWindow(own) === isShown) end(own);
  else tellWatchers();
}

/** A window whose owner goes is closed by the toolkit at once, whosever turn it is. */
export function dropWindow(own: PhoneWindow): void {
  wanted.delete(own);
  const at = open.indexOf(own);
  if (at >= 0) {
    open.splice(at, 1);
    begin(own, SILENT);
  }
  takeTurn();
}
