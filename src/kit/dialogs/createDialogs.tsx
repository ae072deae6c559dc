import type { ComponentType } from 'react';
import { onlyByButtons } from '../../look/layer/overlay';
import { overlaySlot } from '../../look/layer/overlaySlot';
import type { HUDAlertTipsConfig, InputTipsConfig } from '../../services/feedback/dialogConfigs';
import { HUDAlertTips } from './HUDAlertTips';

export interface InputDialogProps extends InputTipsConfig {
  hideInputTips?: () => void;
}

/** The icon card of one owner and its dialog for a text, of which at most one stands. */
export function createDialogs(inputDialog: () => ComponentType<InputDialogProps>) {
  const slot = overlaySlot();
  return {
    hideHUDAlertTips: slot.hide,
    showHUDAlertTips(config: HUDAlertTipsConfig): void {
      slot.show(<HUDAlertTips config={config} close={slot.hide} />, onlyByButtons);
    },
    showHUDInputTips(config: InputTipsConfig): void {
      const InputDialog = inputDialog();
      // Closes itself only: what takes the text may already have opened the next dialog.
      const handle = slot.show(
        <InputDialog {...config} hideInputTips={() => handle.remove()} />,
        onlyByButtons,
      );
    },
  };
}
