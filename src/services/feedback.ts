import { Platform } from 'react-native';
import { hostOperation, tellHost } from './hostCall';
import { drawings, type ToastOptions } from './drawings';
import { getRoutes, navigationRef } from './navigationRef';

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

/**
 * Toasts and loading indicators, by the host where it offers them, else drawn
 * by the module in its owner's layer.
 */
function createFeedback(owner: 'screen' | 'kit', clearForIosToast: () => void) {
  // Counts what was asked: a late refusal of the host must not bring back what has ended since.
  let latest = 0;
  /** The screen that an indicator covers. */
  let covered: string | undefined;

  function end() {
    latest++;
    covered = undefined;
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

  function showLoading(msg?: string, timeOut?: number, kind = 'loading') {
    end();
    const asked = latest;
    covered = getRoutes().at(-1)?.key;
    const showByHost = androidIndicator();
    if (!showByHost) return drawings[owner].showHUDLoading(kind, msg, timeOut);
    drawings[owner].coverScreen(timeOut);
    showByHost({ type: kind, msg: msg ?? '', timeOut }, (error: unknown) => {
      if (error && asked === latest) drawings[owner].showHUDLoading(kind, msg, timeOut);
    });
  }

  function hideLoading() {
    end();
    androidIndicator()?.({ type: 'hideLoading' }, () => {});
  }

  // An upload may go on for a minute after its form was left: the screen below is free at once.
  navigationRef.addListener('state', () => {
    if (covered && !getRoutes().some(({ key }) => key === covered)) hideLoading();
  });

  return { showTips, showLoading, hideLoading };
}

export const screenFeedback = createFeedback('screen', () => drawings.screen.hidenHUDLoading());

export const kitFeedback = createFeedback('kit', () => hostOperation('util', 'hideLoading')?.());
