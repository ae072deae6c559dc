import { useLayoutEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { isWanted } from '../../services/feedback/confirm';
import { Failure } from '../../services/failure';
import { LONGEST } from '../../services/request/fetchRecord';
import type { Hold } from '../form/useFilling';
import { useLatest } from '../useLatest';

/**
 * Milliseconds in which a send waits: a host may never answer for a closed picker. A request without
 * an answer ends before, in words of its own.
 */
const LONGEST_WAIT = LONGEST + 1000;

/** Milliseconds until a field has told that it was left. */
const LEFT = 50;

const LATE = '还有内容在上传或识别，请稍后再提交';
const WITHOUT = '还有内容没有上传或识别完，现在提交会缺少这部分内容。确定提交吗？';

/** The uploads and look-ups that must be there before a form is sent. Each is given to `hold`. */
export function useAwaited() {
  const [steps] = useState(() => new Map<Promise<unknown>, (() => boolean) | undefined>());
  /** The user has waited the whole time in vain. */
  const hasWaited = useRef(false);
  /** Ends the wait when the form is left. */
  const giveUp = useRef(() => {});
  useLayoutEffect(() => () => giveUp.current(), []);
  /** Called after the next drawing, which it brings about by being set. */
  const [whenDrawn, setWhenDrawn] = useState<() => void>();
  useLayoutEffect(() => whenDrawn?.(), [whenDrawn]);

  const hold: Hold = useLatest((step, _fills, mayNeverEnd) => {
    const drop = () => steps.delete(step);
    steps.set(step, mayNeverEnd);
    step.then(drop, drop);
    return step;
  });

  /** Ends once all are there, or fails when only those are left that may never come. */
  async function allCome(): Promise<void> {
    const sure = () => [...steps.keys()].filter((step) => !steps.get(step)?.());
    while (sure().length) await Promise.race(sure());
    if (steps.size) throw new Failure(LATE);
  }

  /**
   * Ends once all are there, and the form is drawn with what they have brought. Fails when one of
   * them does, after a minute, or when the form is left. Tells whether there was anything to wait for.
   * What was not typed here leaves the keyboard alone: the user may be typing elsewhere.
   */
  async function allThere(isTyped: boolean): Promise<boolean> {
    if (isTyped) {
      // A field may correct what was typed when it is left.
      if (Keyboard.isVisible()) void hold(new Promise((resolve) => setTimeout(resolve, LEFT)));
      Keyboard.dismiss();
    }
    if (!steps.size) return false;
    const drawn = () => new Promise<void>((resolve) => setWhenDrawn(() => resolve));
    let timer: ReturnType<typeof setTimeout> | undefined;
    const inVain = new Promise<never>((_, reject) => {
      giveUp.current = () => reject(new Failure('页面已关闭，内容未提交'));
      timer = setTimeout(() => {
        hasWaited.current = true;
        reject(new Failure(LATE));
      }, LONGEST_WAIT);
    });
    await Promise.race([allCome().then(drawn), inVain]).finally(() => clearTimeout(timer));
    return true;
  }

  /** Of what may never come, and after a minute in vain, the user decides whether it is still waited for. */
  async function mayGoWithout(): Promise<boolean> {
    const late = [...steps.keys()].filter((step) => hasWaited.current || steps.get(step)?.());
    if (late.length) {
      if (!(await isWanted(WITHOUT, '直接提交'))) return false;
      late.forEach((step) => steps.delete(step));
    }
    hasWaited.current = false;
    return true;
  }

  return { hold, allThere, mayGoWithout };
}
