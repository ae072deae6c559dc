import { useEffect, useState } from 'react';
import { useLoad } from '../../kit/useLoad';
import { useNewest } from '../../kit/useNewest';
import { isSame } from '../../services/isSame';
import { MessageTips } from '../../services/MessageTips';
import { appTool } from '../../services/publicTool/appTool';
import type { AuntRecord } from '../worker/records';
import { queryQrPicture, queryShopSharing, queryUnmarkedPhotos } from './api';

const showFailure = ({ message }: { message?: string }) => MessageTips.showTips(message);

/**
 * What the sheet asks the back end for, each time it opens. One sheet serves a
 * whole list, so nothing that was loaded for one worker is drawn for the next.
 */
export function useShareDetails(visible: boolean, { id }: AuntRecord, address: string) {
  const newestShop = useNewest();
  const [isSurnameOnly, setSurnameOnly] = useState<boolean>();
  const [hasAskedShop, setAskedShop] = useState(false);
  const photos = useLoad(queryUnmarkedPhotos, visible && !!id && [id], { quiet: true });
  const code = useLoad(queryQrPicture, visible && [address]);

  useEffect(() => {
    if (!visible) return;
    let isOpen = true;
    newestShop(queryShopSharing())
      .then((shop) => setSurnameOnly(isSame(shop?.auntShareResumeName, 0)), showFailure)
      .finally(() => setAskedShop(isOpen));
    appTool.getAuntCallName().catch(() => {});
    return () => {
      isOpen = false;
      setAskedShop(false);
    };
  }, [visible, newestShop]);

  return {
    /** Undefined until the shop has told it once. */
    isSurnameOnly,
    hasAskedShop,
    /** The photos that may be seen without the shop's information. */
    hiddenShopPhotos: photos.value ?? [],
    /** Address of the picture of the code that leads to the résumé. */
    code,
  };
}
