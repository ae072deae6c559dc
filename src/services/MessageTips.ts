import { hideHUDAlertTips, showHUDAlertTips, showHUDInputTips } from './dialogs/screenDialogs';
import { showAlertTips } from './dialogs/showAlertTips';
import { screenFeedback } from './feedback';
import type { ToastPosition } from './toast';

const { showTips, showLoading, hideLoading } = screenFeedback;

/** Short feedback and questions to the user, for all screens and services. */
export const MessageTips = {
  /** `type` is the look of the iOS host's toast, `position` that of the module's own. */
  showTips(
    msg?: string | null,
    duration?: number,
    onHidden?: () => void,
    type?: string,
    position?: ToastPosition,
  ): void {
    showTips(msg, { duration, onHidden, type, position });
  },
  showTipsSuccess(msg = '操作成功'): void {
    showLoading(msg, 300, 'success');
  },
  /** `kind` is "loading", "success" or "info". */
  showLoading,
  hideLoading,
  showAlertTips: showHUDAlertTips,
  showNormalAlertTips: showAlertTips,
  /** Closes the icon card or the input dialog; a white card closes by its buttons. */
  hideAlertTips: hideHUDAlertTips,
  showHUDInputTips,
};
