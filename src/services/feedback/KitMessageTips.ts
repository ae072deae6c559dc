import type { HUDAlertTipsConfig, InputTipsConfig } from './dialogConfigs';
import { drawings, type ToastPosition } from './drawings';
import { kitFeedback } from './feedback';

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
  showAlertTips: (config: HUDAlertTipsConfig): void => drawings.kit.showHUDAlertTips(config),
  hideAlertTips: (): void => drawings.kit.hideHUDAlertTips(),
  showHUDInputTips: (config: InputTipsConfig): void => drawings.kit.showHUDInputTips(config),
};
