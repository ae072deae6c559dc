import { Platform } from 'react-native';
import { settings } from './config/settings';
import { hostOperation, tellHost } from './hostCall';
import { createIndicator, type Indicator } from './indicator';
import { SHORT_DURATION, showToast, type ToastOptions } from './toast';

interface FeedbackToast extends ToastOptions {
  /** Look that the host gives the toast on iOS. */
  type?: string;
}

const android = (operation: string) =>
  Platform.OS === 'android' ? hostOperation('extra', operation) : undefined;

const iosHostHasToasts = () =>
  Platform.OS === 'ios' &&
  !!hostOperation('util', 'showTips') &&
  !!hostOperation('util', 'hideLoading');

/**
 * Toasts and loading indicators, by the host where it offers them, else drawn
 * by the module in the given indicator's slot.
 */
function createFeedback(indicator: Indicator, clearForIosToast: () => void) {
  const { showHUDLoading, hidenHUDLoading, coverScreen } = indicator;
  // Counts what was asked: a late refusal of the host must not bring back what has ended since.
  let latest = 0;

  function end() {
    latest++;
    hidenHUDLoading();
  }

  function showTips(msg: string | null | undefined, options: FeedbackToast = {}) {
    if (!msg) return;
    const { duration = SHORT_DURATION, position, onHidden, type = 'normal' } = options;
    const showByHost = android('showLoading');
    if (showByHost) {
      end();
      showByHost({ type: 'hideLoading' }, () => {});
      showByHost({ type: 'Toast', msg, timeOut: duration }, (error: unknown) => {
        if (error) showToast(msg, { duration, position });
      });
    } else if (iosHostHasToasts()) {
      clearForIosToast();
      const length = duration === SHORT_DURATION ? 1 : 2;
      tellHost('util', 'showTips', { msg, subStr: '', type, duration: length });
    } else {
      end();
      showToast(msg, { duration, position, onHidden });
      return;
    }
    if (onHidden) setTimeout(onHidden, duration);
  }

  function showLoading(msg?: string, timeOut?: number, kind = 'loading') {
    end();
    const asked = latest;
    const showByHost = android('showLoading');
    if (!showByHost) return showHUDLoading(kind, msg, timeOut);
    coverScreen(timeOut);
    showByHost({ type: kind, msg: msg ?? '', timeOut }, (error: unknown) => {
      if (error && asked === latest) showHUDLoading(kind, msg, timeOut);
    });
  }

  function hideLoading() {
    end();
    android('showLoading')?.({ type: 'hideLoading' }, () => {});
  }

  return { showTips, showLoading, hideLoading };
}

const { image, objectStore } = settings.hosts;

const screenIndicator = createIndicator({ pictures: `${image}/queloresource/appimage` });
export const screenFeedback = createFeedback(screenIndicator, screenIndicator.hidenHUDLoading);

export const kitFeedback = createFeedback(
  createIndicator({ pictures: `${objectStore}/velto/veltoimg/prod/kit`, longest: 5000 }),
  () => hostOperation('util', 'hideLoading')?.(),
);
