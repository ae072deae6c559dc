import { useCallback, useEffect, useRef } from 'react';
import { Failure } from '../../services/failure';
import type { LoginInfo } from '../../services/login/loginStorage';
import { MessageTips } from '../../services/feedback/MessageTips';
import { enterAfterLogin } from '../../services/navigation/loginAgain';
import type { Navigation } from '../../services/navigation/navigation';

const PAUSE = 1000;

/** Refuses an answer that logs nobody in, as a failed request would be. */
export function checkLogin(answer: LoginInfo | null | undefined): LoginInfo {
  if (answer?.token && answer.user) return answer;
  throw new Failure('登录失败，请稍后重试');
}

/**
 * Gives the step that leads on a moment after a login. It ends with its
 * screen, and the loading indicator with it.
 */
export function useHomeLater(navigation: Navigation): () => void {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const endLoading = useRef<() => void>(undefined);

  const end = useCallback(() => {
    if (timer.current === undefined) return;
    clearTimeout(timer.current);
    timer.current = undefined;
    endLoading.current?.();
  }, []);
  useEffect(() => end, [end]);

  return () => {
    endLoading.current = MessageTips.showLoading();
    timer.current = setTimeout(() => {
      end();
      enterAfterLogin(navigation);
    }, PAUSE);
  };
}
