import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext, useId, useLayoutEffect, useRef } from 'react';
import { isWanted } from '../services/confirm';
import { findOpen, keepOpen, settle, type Matter } from '../services/ledger';
import { useLatest } from './useLatest';

export interface DoubtOptions<Args extends unknown[]> {
  /**
   * What is sent, and for whom, as in `['interview', leadId, workerIds]`: after a lost answer the
   * same is not sent again unasked, nor from a screen that was opened anew. Without it that holds
   * for this button, and the row it belongs to.
   */
  what?: (...args: Args) => Matter;
  /** What was typed for it. A correction of what got no answer is still the same. */
  typed?: object;
  /**
   * What it adds stands on this very screen, which tells how it ended once that was read again:
   * false while a sheet lies over it. Left out where another screen shows it, as after a form.
   */
  shows?: boolean;
}

const AGAIN = '上次提交未收到结果，可能已经成功。请先核对，确定要再次提交吗？';

/** The record's id, or the id or name itself: a doubt about one leaves the others alone. */
export const idOf = (given: unknown) =>
  given instanceof Object ? (given as { id?: unknown }).id : given;

/**
 * The doubt whether something was made whose answer was lost. Until the user has seen how it
 * ended, he is asked before the same is sent again.
 */
export function useDoubt<Args extends unknown[]>({ what, typed, shows }: DoubtOptions<Args>) {
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const id = useId();
  const isGone = useRef(false);
  useLayoutEffect(() => {
    isGone.current = false;
    return () => void (isGone.current = true);
  }, []);
  /** What was typed for the first try that got no answer. */
  const unanswered = useRef<object>(undefined);

  const matterOf = (args: Args) => [
    ...(what?.(...args) ?? [id, idOf(args[0])]),
    unanswered.current ?? typed,
  ];
  /** Whether the user sees how it ended on a screen that has read the records again. */
  const isSeenOn = useLatest((screen?: string) => {
    if (shows) return true;
    // A screen that was left is still drawn while it slides away.
    const isOut = navigation?.getState().routes.every(({ key }) => key !== route?.key);
    return (isGone.current || !!isOut) && (shows === false || screen !== route?.name);
  });
  const isInDoubt = useLatest((...args: Args) => {
    const open = findOpen(matterOf(args));
    return !!open && !open.isSeen;
  });
  const mayGoOut = useLatest(async (...args: Args): Promise<boolean> => {
    if (!isInDoubt(...args)) return true;
    const isAgreed = await isWanted(AGAIN, '再次提交');
    if (isAgreed) settle(matterOf(args));
    return isAgreed;
  });
  /** The answer was lost. These records will show how it ended. */
  const keepDoubt = useLatest((records: string, ...args: Args) => {
    unanswered.current ??= typed;
    keepOpen(matterOf(args), { records: [records], isSeenOn });
  });
  const endDoubt = useLatest(() => void (unanswered.current = undefined));
  return { isInDoubt, mayGoOut, keepDoubt, endDoubt };
}
