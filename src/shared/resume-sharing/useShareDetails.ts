import { useEffect } from 'react';
import { useLoad } from '../../kit/useLoad';
import { isSame } from '../../services/isSame';
import { appTool } from '../../services/publicTool/appTool';
import type { AuntRecord } from '../worker/records';
import { queryQrPicture, queryShopSharing, queryUnmarkedPhotos } from './api';

/**
 * What the sheet asks the back end for, each time it opens. One sheet serves a
 * whole list, so nothing that was loaded for one worker is drawn for the next.
 */
export function useShareDetails(visible: boolean, { id }: AuntRecord, address: string) {
  const shop = useLoad(queryShopSharing, visible && [], { keepsValue: true });
  const photos = useLoad(queryUnmarkedPhotos, visible && [id!], { quiet: true });
  const code = useLoad(queryQrPicture, visible && [address], { once: true });

  useEffect(() => {
    if (visible) appTool.getAuntCallName().catch(() => {});
  }, [visible]);

  return {
    shop,
    /** Undefined until the shop has told it. */
    isSurnameOnly:
      shop.value === undefined ? undefined : isSame(shop.value?.auntShareResumeName, 0),
    /** The photos that may be seen without the shop's information. */
    unmarkedPhotos: photos,
    /** Address of the picture of the code that leads to the résumé. */
    code,
  };
}
