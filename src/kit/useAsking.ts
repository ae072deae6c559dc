import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useLayoutEffect, useReducer, useState } from 'react';
import { pageInFront } from '../look/layer/instances';
import { failureOf, type Failure } from '../services/failure';
import { SHORT_DURATION, watchIndicator } from '../services/feedback';
import { MessageTips } from '../services/MessageTips';
import { isLeaving, whenShown, type Navigation } from '../services/navigation';
import { changesSoFar, onRefetch } from '../services/request/changes';
import { told } from '../services/tellFailure';
import { useLatest } from './useLatest';

/** How a screen asks the back end. Read when they are needed, so they may be written in place. */
export interface AskOptions {
  /** Shown after a failure in place of its own words, or made of them. */
  failed?: string | ((failure: Failure) => string);
  /** Nothing is said of a failure that the screen shows by itself. */
  quiet?: boolean;
  /** Covers the screen meanwhile, with this text beside the indicator. */
  loading?: string;
  /** At a return to the screen it is asked again only if this phone has changed anything since. */
  onlyAfterChange?: boolean;
  /** What the user has chosen, as it is held. A choice that he makes again asks again. */
  choice?: unknown;
  /** Never asked again once it was answered: what came is being worked on, or each answer is another one. */
  once?: boolean;
}

/**
 * The questions of one screen that the indicator stands for, each by what draws
 * that screen. It goes with the last of them.
 */
let covering = new Set<() => void>();
let covered: string | undefined;
let endCover = () => {};

function cover(redraw: () => void, loading: string) {
  const page = pageInFront();
  const all = new Set(page === covered ? covering : []).add(redraw);
  endCover = MessageTips.showLoading(loading);
  covering = all;
  covered = page;
  redraw();
}

// A toast, or another screen, takes the indicator away. Who still waits then shows it in his own place.
watchIndicator(() => {
  const lost = covering;
  covering = new Set();
  lost.forEach((redraw) => redraw());
});

/** Milliseconds in which the questions of one screen fail for the same reason. */
const TOGETHER = 300;
let said = { text: '', at: 0 };

/** Tells a reason once for all the questions that fail for it. */
function tellOnce(failure: Failure, words?: string): void {
  const text = words ?? failure.message;
  if (text === said.text && Math.abs(Date.now() - said.at) < TOGETHER) return;
  said = { text, at: Date.now() };
  told(failure, words);
}

/** One question of a screen. Of several answers only the newest is handed on, and none once the screen has gone. */
function newAsking(
  options: () => AskOptions,
  screen: () => Pick<Navigation, 'isFocused' | 'addListener'> | undefined,
  redraw: () => void,
) {
  let newest = 0;
  let isGone = false;
  let isAwaited = false;
  let hasFailed = false;
  /** The user has been told of that failure. */
  let isTold = false;
  /** Its next failure is nothing new to him. */
  let isSilent = false;
  /** How many changes this phone had made when it was asked last, and when what was answered last was asked. */
  let changesWhenAsked: number | undefined;
  let changesWhenAnswered: number | undefined;

  function uncover() {
    if (covering.delete(redraw) && !covering.size) endCover();
  }

  /** What is awaited is wanted no more. */
  function drop() {
    newest++;
    isAwaited = false;
    // Without any answer it is due again all the same.
    if (changesWhenAsked !== undefined) changesWhenAsked = changesWhenAnswered ?? -1;
    uncover();
  }

  /** Tells why the question `own` has failed, unless a newer one was asked by then. */
  function tell(failure: Failure, own: number, isQuiet: boolean) {
    const { failed } = options();
    const words = typeof failed === 'function' ? failed(failure) : failed;
    const say = () => {
      if (own !== newest) return;
      isTold = true;
      tellOnce(failure, words);
    };
    const navigation = screen();
    // Over another screen it would be taken for that one's.
    const sayThere = () => (navigation ? whenShown(navigation, say) : say());
    // After what is still told of the change for which it was asked.
    if (isQuiet) setTimeout(sayThere, SHORT_DURATION);
    else sayThere();
  }

  return {
    /** An indicator over the screen tells that the answer is awaited. */
    isCovered: () => covering.has(redraw),
    isAwaited: () => isAwaited,
    hasFailed: () => hasFailed,
    /** Asks again where that is due: what has failed, what was asked before a change, and at a return the rest. */
    askAgain(run: () => void, isReturn: boolean, withoutWords = false) {
      const isFresh = changesWhenAsked === changesSoFar();
      if (changesWhenAsked === undefined || (isFresh && isAwaited)) return;
      const { once, onlyAfterChange } = options();
      if (!hasFailed && (once || (isFresh && (onlyAfterChange || !isReturn)))) return;
      isSilent = withoutWords;
      run();
      isSilent = false;
    },
    /** Quietly, it covers nothing, and leaves a toast that shows. `fail` tells whether the screen shows the failure. */
    ask<Answer>(
      question: () => Promise<Answer>,
      take: (answer: Answer) => void,
      fail: (failure: Failure) => boolean,
      isQuiet = false,
    ) {
      if (isGone) return;
      const { loading } = options();
      const isInFront = screen()?.isFocused() !== false;
      if (loading !== undefined && !isQuiet && isInFront) cover(redraw, loading);
      const own = ++newest;
      const changes = changesSoFar();
      // Who was told, and has not asked himself since, is not told again.
      const isKnown = isSilent || (isQuiet && isTold);
      isAwaited = true;
      changesWhenAsked = changes;
      question().then(
        (value) => {
          if (own !== newest) return;
          isAwaited = false;
          changesWhenAnswered = changes;
          hasFailed = false;
          isTold = false;
          uncover();
          take(value);
        },
        (thrown) => {
          if (own !== newest) return;
          const failure = failureOf(thrown);
          if (failure.isStale) return drop();
          isAwaited = false;
          hasFailed = true;
          uncover();
          const isShown = fail(failure);
          if (!isKnown && !(isShown && options().quiet)) tell(failure, own, isQuiet);
        },
      );
    },
    drop,
    open() {
      isGone = false;
    },
    close() {
      isGone = true;
      newest++;
      // An indicator must not outlast its screen, nor end the one of the next.
      uncover();
    },
  };
}

type Asking = ReturnType<typeof newAsking>;

/** The way in which lists and records ask. */
export function useAsking(options: AskOptions): Asking {
  const latest = useLatest(() => options);
  const navigation = useContext(NavigationContext);
  const screen = useLatest(() => navigation);
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const [asking] = useState(() => newAsking(latest, screen, redraw));
  useLayoutEffect(() => {
    asking.open();
    return asking.close;
  }, [asking]);
  return asking;
}

/** Asks again at each return to the screen, and after a change. */
export function useAskingAgain(asking: Asking, askAgain: () => void): void {
  const navigation = useContext(NavigationContext);
  const again = useLatest(askAgain);
  useEffect(() => {
    let hasLeft = navigation?.isFocused() === false;
    const ends = [
      onRefetch((withoutWords) => {
        const isShown = !navigation || (navigation.isFocused() && !isLeaving(navigation));
        if (isShown) asking.askAgain(again, false, withoutWords);
      }),
      navigation?.addListener('blur', () => {
        hasLeft = true;
      }),
      navigation?.addListener('focus', () => {
        if (hasLeft) asking.askAgain(again, true);
      }),
    ];
    return () => ends.forEach((end) => end?.());
  }, [navigation, asking, again]);
}
