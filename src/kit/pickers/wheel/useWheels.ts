import { useCallback, useRef, useState } from 'react';
import type { WheelHandle } from './Wheel';

/**
 * What a picker holds so far. Whoever opens one gives it a record of its own:
 * above a sheet it is drawn anew after another screen was in front.
 */
export interface KeptChoice<T = unknown> {
  choice?: T;
}

/**
 * The choice that several wheels make together. Confirming takes it with the
 * rows that stand at the centre, also when a wheel has only just been turned.
 */
export function useWheels<T>(initial: () => T, kept: KeptChoice<T> = {}) {
  const [choice, draw] = useState(() => kept.choice ?? initial());
  const current = useRef(choice);
  const held = useRef(kept);
  const wheels = useRef(new Set<WheelHandle>());

  const change = useCallback((next: (choice: T) => T) => {
    current.current = next(current.current);
    held.current.choice = current.current;
    // A wheel that gets other values starts anew, so none does while one is being turned: its rest draws them.
    if (![...wheels.current].some((wheel) => wheel.isTurning())) draw(current.current);
  }, []);
  /** The `ref` of every wheel of the group. */
  const hold = useCallback((wheel: WheelHandle | null) => {
    if (!wheel) return;
    const held = wheels.current.add(wheel);
    return () => {
      held.delete(wheel);
    };
  }, []);
  const take = useCallback(() => {
    wheels.current.forEach((wheel) => wheel.take());
    return current.current;
  }, []);
  return { choice, change, hold, take };
}
