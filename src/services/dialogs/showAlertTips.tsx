import { viewStyle } from '../../kit/theme/viewStyle';
import { onlyByButtons } from '../overlay';
import { overlaySlot } from '../overlaySlot';
import { AlertTipsCard } from './AlertTipsCard';
import type { AlertTipsConfig } from './alertTipsConfig';
import { DialogLayer } from './DialogLayer';

const slot = overlaySlot();

export const hideAlertTips = slot.hide;

/** Asks or tells the user something in a white card above every screen. */
export function showAlertTips(config: AlertTipsConfig): void {
  const handle = slot.show(
    <DialogLayer shade={viewStyle.background.black_0_8}>
      <AlertTipsCard config={config} close={hideAlertTips} />
    </DialogLayer>,
    config.onBack ?? onlyByButtons,
  );
  config.outCloseCallback?.(handle);
}
