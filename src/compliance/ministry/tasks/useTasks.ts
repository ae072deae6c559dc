import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef } from 'react';
import { useIsGone } from '../../../kit/useIsGone';
import { useLatest } from '../../../kit/useLatest';
import { isSame } from '../../../services/values/isSame';
import { queryTask } from '../api';
import type { MinistryTaskResult } from '../records';

const PAUSE = 2000;

interface TaskRules {
  /** Told once how a task has ended. */
  onEnd: (result: MinistryTaskResult) => void;
  /** A question got no answer, with the screen in front. True gives the task up; else the next question goes out. */
  onFailed?: (failure: unknown) => boolean | void;
}

/**
 * Follows tasks of the ministry's platform until they end or the screen closes:
 *
 *     const { follow } = useTasks({ onEnd: ({ msg }) => MessageTips.showTips(msg) });
 *     const { send } = useSend({ send: () => bind(binding), next: follow });
 *
 * `follow` tells whether the screen is still there.
 */
export function useTasks({ onEnd, onFailed }: TaskRules) {
  const end = useLatest(onEnd);
  const fail = useLatest((failure: unknown) => onFailed?.(failure));
  const navigation = useContext(NavigationContext);
  const followed = useRef(new Set<ReturnType<typeof setInterval>>());
  const isGone = useIsGone();

  const stop = useCallback(() => {
    followed.current.forEach(clearInterval);
    followed.current.clear();
  }, []);
  useEffect(() => stop, [stop]);

  const follow = useCallback(
    (key: string): boolean => {
      if (isGone()) return false;
      const timer = setInterval(() => {
        // Over another screen nobody knows what a failure is about.
        const isInFront = () => navigation?.isFocused() !== false;
        // Questions do not wait for each other: what comes after the end is dropped.
        const finish = () => {
          clearInterval(timer);
          return followed.current.delete(timer);
        };
        queryTask(key).then(
          (result) => {
            if (!isSame(result.code ?? 0, 0) && finish()) end(result);
          },
          (failure) => {
            if (isInFront() && followed.current.has(timer) && fail(failure)) finish();
          },
        );
      }, PAUSE);
      followed.current.add(timer);
      return true;
    },
    [isGone, navigation, end, fail],
  );

  return { follow, stop };
}
