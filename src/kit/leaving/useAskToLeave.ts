import { useEffect, useRef, useState } from 'react';
import { useInstance } from '../../look/layer/instances';
import { goBackIfShown, isLeaving, type Navigation } from '../../services/navigation/navigation';
import { isSameRecord } from '../../services/values/isSameRecord';
import { askToLose, noteUnsaved } from '../../services/navigation/unsaved';
import { useLatest } from '../useLatest';
import { useWayBack } from './useWayBack';

/**
 * Nobody leaves a form by mistake with `typed` in it, unless it is what the form
 * began with. Gives the way back, for a screen that draws its own header.
 */
export function useAskToLeave(
  navigation: Navigation,
  typed: object,
  question?: string,
  /** Where a form that opens filled asks as well: what an empty one holds. */
  nothing = typed,
  /** The last save got no answer. */
  isUnknown = false,
): () => void {
  const [start] = useState(nothing);
  const isChanged = !isSameRecord(typed, start);
  const leave = () => goBackIfShown(navigation);
  const takeBack = useRef<() => void>(undefined);
  const takeBackOwn = useRef<() => void>(undefined);
  useEffect(() => () => takeBack.current?.(), []);
  // A save has made the question void, unless a page from outside waits for the answer. Who wants to
  // leave after a lost answer does, whatever the record says by then.
  const isVoid = !isChanged && !isUnknown;
  useEffect(() => (isVoid ? takeBackOwn.current?.() : undefined), [isVoid]);
  const instance = useInstance();
  const askBefore = useLatest((lose: () => void) => {
    if (isLeaving(navigation)) return lose();
    takeBack.current = askToLose(lose, question);
  });
  useEffect(() => {
    return isChanged ? noteUnsaved({ instance, ask: askBefore }) : undefined;
  }, [isChanged, instance, askBefore]);
  const ask = () => {
    askBefore(leave);
    takeBackOwn.current = takeBack.current;
  };
  const back = isChanged ? ask : leave;
  useWayBack(navigation, back, { gestureEnabled: !isChanged });
  return back;
}
