import { keepTouches } from '../../look/layer/keepTouches';
import { askedInFront } from '../../look/layer/instances';
import { MessageTips } from '../../services/feedback/MessageTips';
import type { Navigation } from '../../services/navigation/navigation';

/** Keeps a screen from being touched, under an indicator, until `end`. `show` brings back what others have taken away. */
export function showSending(navigation: Navigation | undefined, loading?: string) {
  let [free, endLoading] = [() => {}, () => {}];
  function show() {
    // Over another screen it would only be in the way.
    if (navigation?.isFocused() === false) return;
    free();
    free = keepTouches();
    endLoading = MessageTips.showLoading(loading);
  }
  show();
  // The indicator of a screen that was opened above this one has taken the place of its own.
  const stop = navigation?.addListener('focus', () => askedInFront() || show());
  function end() {
    stop?.();
    free();
    endLoading();
  }
  return { show, end };
}
