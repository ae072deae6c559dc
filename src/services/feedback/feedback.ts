import { Platform } from 'react-native';
import { hostOperation, tellHost } from '../host/hostCall';
import { drawings, type FeedbackKind, type ToastOptions } from './drawings';
import {
  askedInFront,
  frontInstance,
  isOpen,
  pageInFront,
  stackOf,
  watchInstances,
  type Instance,
} from '../../look/layer/instances';

export const SHORT_DURATION = 2000;

interface FeedbackToast extends ToastOptions {
  /** Look that the host gives the toast on iOS. */
  type?: string;
}

const androidIndicator = () =>
  Platform.OS === 'android' ? hostOperation('extra', 'showLoading') : undefined;

const iosHostHasToasts = () =>
  Platform.OS === 'ios' &&
  !!hostOperation('util', 'showTips') &&
  !!hostOperation('util', 'hideLoading');

const watchers = new Set<() => void>();

/** Runs when an indicator ends, also by a toast or a newer one that takes its place. */
export const watchIndicator = (watcher: () => void): void => void watchers.add(watcher);

/** A loading indicator that stands over a screen. */
interface Indicator {
  instance?: Instance;
  page?: string;
  msg?: string;
  kind: FeedbackKind;
  /** Time at which it ends by itself. */
  until: number;
  /** Key of what was being asked when it came. */
  asked: number;
  /** The host's indicator would lie over another screen, or over what is asked meanwhile. */
  isAway: boolean;
}

/** Later questions have higher keys. */
const askedKey = (instance?: Instance) => askedInFront(instance)?.key ?? 0;

const isGone = ({ instance, page }: Indicator) =>
  !isOpen(instance) || (!!page && !stackOf(instance)?.routes.some(({ key }) => key === page));

/**
 * Toasts and loading indicators, by the host where it offers them, else drawn
 * by the module in its owner's layer.
 */
function createFeedback(owner: 'screen' | 'kit', clearForIosToast: () => void) {
  /** A late refusal of the host, or a late end, must not touch what was shown since. */
  let standing: Indicator | undefined;

  function end() {
    standing = undefined;
    drawings[owner].hidenHUDLoading();
    watchers.forEach((watcher) => watcher());
  }

  function showTips(msg: string | null | undefined, options: FeedbackToast = {}) {
    if (!msg) return;
    const { duration = SHORT_DURATION, position, onHidden, type = 'normal' } = options;
    const showByHost = androidIndicator();
    if (showByHost) {
      end();
      showByHost({ type: 'hideLoading' }, () => {});
      showByHost({ type: 'Toast', msg, timeOut: duration }, (error: unknown) => {
        if (error) drawings.showToast(msg, { duration, position });
      });
    } else if (iosHostHasToasts()) {
      clearForIosToast();
      watchers.forEach((watcher) => watcher());
      const length = duration === SHORT_DURATION ? 1 : 2;
      tellHost('util', 'showTips', { msg, subStr: '', type, duration: length });
    } else {
      end();
      drawings.showToast(msg, { duration, position, onHidden });
      return;
    }
    if (onHidden) setTimeout(onHidden, duration);
  }

  function showAtHost(own: Indicator, timeOut?: number) {
    const { msg, kind } = own;
    androidIndicator()?.({ type: kind, msg: msg ?? '', timeOut }, (error: unknown) => {
      if (error && own === standing) drawings[owner].showHUDLoading(kind, msg, timeOut);
    });
  }

  /** Gives what ends the indicator over this screen, and none that has come over another one since. */
  function showLoading(msg?: string, timeOut?: number, kind: FeedbackKind = 'loading'): () => void {
    end();
    const own: Indicator = {
      instance: frontInstance(),
      page: pageInFront(),
      msg,
      kind,
      until: timeOut ? Date.now() + timeOut : Infinity,
      asked: askedKey(),
      isAway: false,
    };
    standing = own;
    if (androidIndicator()) {
      drawings[owner].coverScreen(timeOut);
      showAtHost(own, timeOut);
    } else drawings[owner].showHUDLoading(kind, msg, timeOut);
    return () => {
      if (standing?.instance === own.instance && standing?.page === own.page) hideLoading();
    };
  }

  function hideLoading() {
    end();
    androidIndicator()?.({ type: 'hideLoading' }, () => {});
  }

  watchInstances(() => {
    const own = standing;
    if (!own) return;
    // An upload may go on for a minute after its form was left: the screen below is free at once.
    if (isGone(own)) return hideLoading();
    // What tells of a success is read over the next screen.
    const isAway =
      own.kind === 'loading' &&
      ((!!own.page && own.page !== pageInFront()) || askedKey(own.instance) > own.asked);
    if (isAway === own.isAway) return;
    own.isAway = isAway;
    if (isAway) androidIndicator()?.({ type: 'hideLoading' }, () => {});
    else if (own.until === Infinity) showAtHost(own);
    else if (own.until > Date.now()) showAtHost(own, own.until - Date.now());
  });

  return { showTips, showLoading, hideLoading };
}

export const screenFeedback = createFeedback('screen', () => drawings.screen.hidenHUDLoading());

export const kitFeedback = createFeedback('kit', () => hostOperation('util', 'hideLoading')?.());
