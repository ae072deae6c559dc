import { useRef } from 'react';
import { usePause } from '../../kit/time/useCountdown';
import { useIsGone } from '../../kit/useIsGone';
import { encrypt } from '../../services/values/encrypt';
import { MessageTips } from '../../services/feedback/MessageTips';
import { isMobile } from '../../services/values/checks';
import { tellFailure } from '../../services/feedback/tellFailure';
import { sendCode } from './api';

/** What a sent code proves. The back end takes it for nothing else. */
export const CodeBehaviour = {
  resetPassword: 1,
  changePassword: 2,
  login: 5,
  changePhone: 8,
  signUp: 10,
  newPhone: 12,
  other: -1,
} as const;
export type CodeBehaviour = (typeof CodeBehaviour)[keyof typeof CodeBehaviour];

const PAUSE = 60;

export const INVALID_PHONE = '请输入正确的手机号';

const secretOf = (phone: string, behaviour: CodeBehaviour) =>
  encrypt(`phone&${phone}@behaviour&${behaviour}@timestamp&${Date.now()}`);

interface VerifyCodeOptions {
  /** The back end then knows whose phone it may be, and judges the number. */
  isSignedIn?: boolean;
}

/**
 * Sends SMS codes for one purpose, with a minute between them. `countdown`
 * holds the seconds until the next one; `onSent` gives the screen's feedback.
 */
export function useVerifyCode(
  behaviour: CodeBehaviour,
  onSent: () => void,
  { isSignedIn = false }: VerifyCodeOptions = {},
) {
  const [countdown, beginPause] = usePause(PAUSE);
  const isSending = useRef(false);
  const isGone = useIsGone();

  async function sendVerifyCode(phone: string): Promise<void> {
    if (!isSignedIn && !isMobile(phone)) {
      MessageTips.showTips(INVALID_PHONE);
      return;
    }
    if (countdown > 0 || isSending.current) return;
    let secret: string;
    try {
      secret = secretOf(phone, behaviour);
    } catch (failure) {
      tellFailure(failure);
      return;
    }
    isSending.current = true;
    try {
      await sendCode(secret, isSignedIn);
    } catch {
      // The request client has told the user.
      return;
    } finally {
      isSending.current = false;
    }
    if (isGone()) return;
    onSent();
    beginPause();
  }

  return { countdown, sendVerifyCode };
}

/** The success mark that the screens of a login show. */
export const showCodeSent = () => MessageTips.showLoading('验证码发送成功', 2000, 'success');
