import { hostDraws } from '../hostDraws';
import { showHostShareSheet } from './hostShareSheet';
import type { ShareItem } from '../../services/sharing/ShareItem';
import { hostVersions } from '../../services/nativeAPI/hostVersions';
import { ShowSharePopup } from './SharePopupSheet';

export type { ShareItem };

export const ComponentTool = {
  /**
   * Lets the user choose a share target. `lineLmitSize` other than 0 wraps the
   * targets into rows of four; the two spacings are those of the module's own sheet.
   */
  showSharePopup(
    items: ShareItem[],
    cancelBtnText?: string,
    lineLmitSize?: number,
    shareAlertPaddingBottom?: number,
    iconMarginTop?: number,
  ): void {
    if (hostDraws(hostVersions.showSharePopup, 'showSharePopup')) {
      showHostShareSheet(items, cancelBtnText, lineLmitSize);
      return;
    }
    ShowSharePopup({
      config: items,
      cancelBtnText,
      lineLmitSize,
      shareAlertPaddingBottom,
      iconMarginTop,
    });
  },
};
