import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useLayoutEffect, useReducer, useState } from 'react';
import { pageInFront } from '../look/layer/openings';
import { failureOf, type Failure } from '../services/failure';
import { SHORT_DURATION, watchIndicator } from '../services/feedback';
import { MessageTips } from '../services/MessageTips';
import { noteShown } from '../services/ledger';
import { whenShown, type Navigation } from '../services/navigation';
import { onRefetch, refetchIn, runQuery, type Query } from '../services/request/changes';
import { myToken } from '../services/session';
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
  /** Asks again at each return to the screen, for what changes without this phone as well. */
  atFocus?: boolean;
  /** Never asks again by itself: what came is being worked on. */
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

/** One question of a screen. Of several answers only the newest is handed on, and none once the screen has gone. */
function newAsking(
  options: () => AskOptions,
  screen: () => Pick<Navigation, 'isFocused' | 'addListener'> | undefined,
  redraw: () => void,
  name?: string,
) {
  let newest = 0;
  let isGone = false;
  let isAwaited = false;
  /** The token that was held when it failed. */
  let failedWith: string | undefined;
  let query: Query | undefined;
  let answered: typeof query;

  function uncover() {
    if (covering.delete(redraw) && !covering.size) endCover();
  }

  /** It may have failed because the login had expired. */
  const isWorthATry = () => failedWith !== undefined && failedWith !== myToken();

  return {
    isWorthATry,
    /** An indicator over the screen tells that the answer is awaited. */
    isCovered: () => covering.has(redraw),
    isAwaited: () => isAwaited,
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
      isAwaited = true;
      failedWith = undefined;
      const [answer, sent] = runQuery(question);
      query = sent;
      answer.then(
        (value) => {
          if (own !== newest) return;
          isAwaited = false;
          answered = sent;
          noteShown(sent, name);
          uncover();
          take(value);
        },
        (thrown) => {
          if (own !== newest) return;
          isAwaited = false;
          failedWith = myToken();
          uncover();
          const { failed, quiet } = options();
          const failure = failureOf(thrown);
          const isShown = fail(failure);
          if (quiet && isShown) return;
          const words = typeof failed === 'function' ? failed(failure) : failed;
          const tell = () => void (own === newest && told(failure, words));
          const navigation = screen();
          // After what is still told of the change for which it was asked.
          if (isQuiet) setTimeout(tell, SHORT_DURATION);
          // Over another screen it would be taken for that one's.
          else if (navigation) whenShown(navigation, tell);
          else tell();
        },
      );
    },
    /** What is awaited is wanted no more. */
    drop() {
      newest++;
      if (isAwaited) query = answered;
      isAwaited = false;
      uncover();
    },
    refetchIn: () => (isWorthATry() ? 0 : query && refetchIn(query)),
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
  const name = useContext(NavigationRouteContext)?.name;
  const [asking] = useState(() => newAsking(latest, screen, redraw, name));
  useLayoutEffect(() => {
    asking.open();
    return asking.close;
  }, [asking]);
  return asking;
}

/**
 * Asks again when the screen is back in front and what it shows was changed elsewhere, or may
 * have been.
 */
export function useAskingAgain(
  asking: Asking,
  askAgain: (isChanged: boolean) => void,
  { atFocus, once }: AskOptions,
): void {
  const navigation = useContext(NavigationContext);
  const again = useLatest(askAgain);
  useEffect(() => {
    let hasLeft = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const askWhenSettled = () => {
      clearTimeout(timer);
      timer = setTimeout(again, asking.refetchIn(), true);
    };
    const ends = [
      () => clearTimeout(timer),
      // After a lost answer, or one that came when its screen had gone, this is where it shows.
      onRefetch(() => {
        const isShown = navigation?.isFocused() !== false;
        const isStale = !once && asking.refetchIn() !== undefined;
        if (isShown && (isStale || asking.isWorthATry())) askWhenSettled();
      }),
      navigation?.addListener('blur', () => {
        hasLeft = true;
        clearTimeout(timer);
      }),
      navigation?.addListener('focus', () => {
        if ((!hasLeft || once) && !asking.isWorthATry()) return;
        const settling = asking.refetchIn();
        // The back end's lists may still be without the change, and are asked once more then.
        if (settling) askWhenSettled();
        const isChanged = settling !== undefined;
        if (isChanged || (atFocus && !asking.isAwaited())) again(isChanged);
      }),
    ];
    return () => ends.forEach((end) => end?.());
  }, [navigation, asking, again, atFocus, once]);
}
