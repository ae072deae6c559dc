import { useEffect, useEffectEvent, useState } from 'react';
import type { SentText } from '../../services/request/sent';

export interface CountProps {
  /** The count at first; later changes do not reach the counter. */
  value?: SentText;
  min?: SentText;
  max?: SentText;
  /** Given at first or changed later, it sets the count to `min`. */
  initFlag?: unknown;
  /** Gets the count at the first draw and after every change. */
  chooseValue?: (count: number) => void;
}

/** The count of a counter, and what is typed while it is no count within the bounds yet. */
export function useCount({ value, initFlag, chooseValue, ...bounds }: CountProps) {
  const min = Number(bounds.min ?? 1);
  const max = Number(bounds.max ?? 9999);
  const [count, setCount] = useState(initFlag == null ? Number(value) || min : min);
  const [draft, setDraft] = useState<string>();
  const [flag, setFlag] = useState(initFlag);

  const take = (next: number) => {
    setCount(next);
    setDraft(undefined);
  };
  if (!Object.is(flag, initFlag)) {
    setFlag(initFlag);
    take(min);
  }

  const report = useEffectEvent((next: number) => chooseValue?.(next));
  useEffect(() => void report(count), [count]);

  return {
    count,
    text: draft ?? (count === 0 ? '' : String(count)),
    canLower: count > min,
    canRaise: count < max,
    step: (by: 1 | -1) => take(count + by),
    type(typed: string) {
      const digits = /^\d*/.exec(typed)![0];
      const next = parseInt(digits, 10);
      if (next >= min && next <= max) take(next);
      else setDraft(digits);
    },
    endTyping() {
      if (draft !== undefined) take(Math.min(Math.max(Number(draft), min), max));
    },
  };
}
