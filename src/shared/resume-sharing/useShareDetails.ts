import { useEffect, useRef } from 'react';
import { useLoad } from '../../kit/loading/useLoad';
import { isSame } from '../../services/values/isSame';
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

  // What it has told before may have changed where it could not be read again.
  const isShopKnown = shop.value !== undefined && shop.state !== 'failed';
  const waiting = useRef<() => void>(undefined);
  useEffect(() => {
    if (visible && shop.state === 'loading') return;
    const step = waiting.current;
    waiting.current = undefined;
    if (visible && isShopKnown) step?.();
  }, [visible, shop.state, isShopKnown]);

  return {
    shop,
    /** Takes a step that needs the shop, which is asked again first if it could not be read. */
    withShop(step: () => void) {
      if (isShopKnown) return step();
      waiting.current = step;
      shop.load();
    },
    /** Undefined until the shop has told it. */
    isSurnameOnly: isShopKnown ? isSame(shop.value?.auntShareResumeName, 0) : undefined,
    /** The photos that may be seen without the shop's information. */
    unmarkedPhotos: photos,
    /** Address of the picture of the code that leads to the résumé. */
    code,
  };
}
