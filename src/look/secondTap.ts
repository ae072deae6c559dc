/*
 * People tap twice: out of habit, or because nothing seems to happen. The second tap then
 * meets whatever has taken the place of what they aimed at: the next row, the next screen,
 * the next question. So a tap counts only for what has stood there for a moment.
 */

/** Milliseconds in which a second tap comes out of habit. */
const HABIT = 500;
/** Milliseconds in which it comes because nothing seems to happen. */
const DOUBT = 1000;
/** Points between two taps of a finger that stays. The closest steppers stand further apart. */
const NEAR = 24;

interface Tap {
  x: number;
  y: number;
  at: number;
  /** What it met; nothing once its work is done. */
  met?: string;
}

let last: Tap | undefined;

/**
 * Whether a press is meant for what it meets, which waits longer where the next tap could not
 * undo it. One that is not leaves the first one's moment as it is.
 */
export function isMeant(
  place: { pageX?: number; pageY?: number } | undefined,
  met: string,
  isFinal = false,
): boolean {
  const { pageX: x, pageY: y } = place ?? {};
  // Screen readers and keys press without a place: they name what they press.
  if (!x || !y) return true;
  const at = Date.now();
  const isSecond =
    !!last &&
    // The clock may have been set back.
    Math.abs(at - last.at) < (isFinal || !last.met ? DOUBT : HABIT) &&
    Math.hypot(x - last.x, y - last.y) < NEAR;
  if (isSecond && met !== last!.met) return false;
  last = { x, y, at, met };
  return true;
}

/**
 * The last tap has done its work, or opens a page that is still on its way: for a moment
 * nothing at its place takes another one, not even the same button.
 */
export function spendTap(): void {
  if (last) last = { ...last, at: Date.now(), met: undefined };
}
