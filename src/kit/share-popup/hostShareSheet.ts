import { bridgePageAddress } from '../../services/publicTool/bridgePage';
import { hostDraws } from '../hostDraws';
import { ChoosePickerType, ShareType } from '../../services/enums';
import { callHost } from '../../services/host/hostCall';
import { ofPage } from '../../services/nativeAPI/outcome';
import type { ShareItem } from '../../services/sharing/ShareItem';
import { tellFailure } from '../../services/feedback/tellFailure';

interface HostChoice {
  /** The user chose a target that has an action of the caller's. */
  customClick?: boolean;
  platform?: string;
  shareBtnData?: { flag?: unknown };
}

/**
 * Gives the host what it needs beside the card: the bridge page to share where
 * cards cannot be, and whether a target has its own action. The caller's list
 * is changed for good, and may be opened again.
 */
function prepare({ shareContentData: data }: ShareItem): void {
  const skip = data.spSkipParam;
  if (data.shareType === ShareType.SP && skip && 'shareParam' in skip) {
    const url = bridgePageAddress(skip.type, skip.param, skip.pageUrl);
    data.spSkipParam = { ...skip.shareParam, url };
  }
  data.needCustomClick = !!data.customClick;
}

function chosenItem(items: ShareItem[], { platform, shareBtnData }: HostChoice) {
  const ofPlatform = items.filter((item) => item.shareContentData.platform === platform);
  const flagged =
    shareBtnData && ofPlatform.find((item) => item.shareContentData.flag === shareBtnData.flag);
  return flagged ?? ofPlatform[0];
}

/** The share sheet that the host draws; it performs the shares itself, but for the caller's own actions. */
export function showHostShareSheet(
  items: ShareItem[],
  cancelBtnText?: string,
  lineLmitSize?: number,
): void {
  if (!hostDraws(undefined, 'showSharePopup')) return;
  items.forEach(prepare);
  ofPage(
    callHost('extra', 'showSharePopup', {
      type: ChoosePickerType.SELECT_MENU,
      config: items,
      cancelBtnText,
      lineLmitSize,
    }),
  ).then((choice) => {
    if (choice?.customClick) chosenItem(items, choice)?.shareContentData.customClick?.();
  }, tellFailure);
}
