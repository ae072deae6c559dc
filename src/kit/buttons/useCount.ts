import { useEffect, useState } from 'react';
import { MessageTips } from '../../services/feedback/MessageTips';
import { readCount } from '../../services/values/typedNumber';
import type { SentText } from '../../services/request/sent';
import { useLatest } from '../useLatest';

export interface CountProps {
  /** The count at first; later changes do not reach the counter. */
  value?: SentText;
  min?: SentText;
  max?: SentText;
  /** Given at first or changed later, it sets the count to `min`. */
  initFlag?: unknown;
  /**
   * Gets the count at the first draw and after every change. One that is typed
   * may lie outside the bounds: `refusalOfCount` tells why it can't be sent.
   */
  chooseValue?: (count: number) => void;
}

const MOST_COUNT = 9999;

export const refusalOfCount = (count: number, min = 1, max = MOST_COUNT): string | undefined =>
  count < min || count > max ? `数量应在${min}到${max}之间` : undefined;

/** The count of a counter. */
export function useCount({ value, initFlag, chooseValue, ...bounds }: CountProps) {
  const min = Number(bounds.min ?? 1);
  const max = Number(bounds.max ?? MOST_COUNT);
  const [count, setCount] = useState(initFlag == null ? Number(value) || min : min);
  /** What stands in the field until it is left: "100" becomes "200" by way of "00". */
  const [typed, setTyped] = useState<string>();
  const [flag, setFlag] = useState(initFlag);
  if (!Object.is(flag, initFlag)) {
    setFlag(initFlag);
    setCount(min);
    setTyped(undefined);
  }

  const report = useLatest((next: number) => chooseValue?.(next));
  useEffect(() => void report(count), [count, report]);

  return {
    count,
    text: typed ?? (count === 0 ? '' : String(count)),
    canLower: count > min,
    canRaise: count < max,
    step(by: 1 | -1) {
      setTyped(undefined);
      setCount(Math.min(Math.max(count + by, min), max));
    },
    type(text: string) {
      const next = readCount(text) ?? 0;
      setTyped(text);
      if (next !== 'unreadable') setCount(next);
    },
    endTyping() {
      if (readCount(typed) === 'unreadable') return;
      setTyped(undefined);
      const refusal = refusalOfCount(count, min, max);
      if (refusal) MessageTips.showTips(refusal);
    },
  };
}
