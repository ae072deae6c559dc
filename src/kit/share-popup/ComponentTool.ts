import { hostDraws } from '../hostDraws';
import { showHostShareSheet } from './hostShareSheet';
import type { ShareItem } from '../../services/ShareItem';
import type { VersionGate } from '../../services/versionGate';
import { ShowSharePopup } from './SharePopupSheet';

export type { ShareItem };

const HOST_SHEET: VersionGate = ['2.0.9', '4.0.9'];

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
    if (hostDraws(HOST_SHEET, 'showSharePopup')) {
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
