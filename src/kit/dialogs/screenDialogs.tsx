import { onlyByButtons } from '../../look/layer/overlay';
import { overlaySlot } from '../../look/layer/overlaySlot';
import type { HUDAlertTipsConfig, InputTipsConfig } from '../../services/dialogConfigs';
import { HUDAlertTips } from './HUDAlertTips';
import { InputTipsView } from './InputTipsView';

const slot = overlaySlot();

export const hideHUDAlertTips = slot.hide;

export function showHUDAlertTips(config: HUDAlertTipsConfig): void {
  slot.show(<HUDAlertTips config={config} close={hideHUDAlertTips} />, onlyByButtons);
}

export function showHUDInputTips(config: InputTipsConfig): void {
  // Closes itself only: what takes the text may already have opened the next dialog.
  const handle = slot.show(
    <InputTipsView {...config} hideInputTips={() => handle.remove()} />,
    onlyByButtons,
  );
}
