import type { AlertTipsConfig, HUDAlertTipsConfig, InputTipsConfig } from './dialogConfigs';
import { drawings, type ToastPosition } from './drawings';
import { screenFeedback } from './feedback';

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
  /** The icon card. */
  showAlertTips: (config: HUDAlertTipsConfig): void => drawings.screen.showHUDAlertTips(config),
  /** The white card, for what `confirm` and `inform` do not ask or tell: looks or buttons of its own. */
  showNormalAlertTips: (config: AlertTipsConfig): void => drawings.showAlertTips(config),
  /** Closes the icon card or the input dialog; a white card closes by its buttons. */
  hideAlertTips: (): void => drawings.screen.hideHUDAlertTips(),
  showHUDInputTips: (config: InputTipsConfig): void => drawings.screen.showHUDInputTips(config),
};
