import { hideHUDAlertTips, showHUDAlertTips, showHUDInputTips } from './dialogs/kitDialogs';
import { kitFeedback } from './feedback';
import type { ToastPosition } from './toast';

const { showTips, showLoading, hideLoading } = kitFeedback;

/**
 * The kit's own feedback, for the request client, the update installer and the
 * tag item: its indicator and dialogs leave those of the screens standing.
 */
export const KitMessageTips = {
  showTips(
    msg?: string | null,
    duration?: number,
    onHidden?: () => void,
    position?: ToastPosition,
  ): void {
    showTips(msg, { duration, onHidden, position });
  },
  /** Without a time-out the module's own indicator goes after five seconds. */
  showLoading,
  hideLoading,
  showAlertTips: showHUDAlertTips,
  hideAlertTips: hideHUDAlertTips,
  showHUDInputTips,
};
