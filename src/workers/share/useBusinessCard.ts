import { useEffect, useState } from 'react';
import { appConfig } from '../../services/config/appConfig';
import type { ShopInfo } from '../../services/config/globalValueConfig';
import { failureText } from '../../services/hostCall';
import { MessageTips } from '../../services/MessageTips';
import { goBackIfShown, type Navigation } from '../../services/navigation';
import { getShopInfo } from '../../services/publicTool/shop';
import { request } from '../../services/request/request';
import type { Id } from '../../services/request/sent';
import type { AuntRecord } from '../records';

const LEAVING = 1000;

/** Address of the mini-program code that opens the worker's résumé. */
async function loadCode(auntId: Id | undefined, showPhone: boolean | undefined): Promise<string> {
  const content = JSON.stringify({ auntId, showPhone });
  const mapping = await request.post<{ id?: Id } | null>('/core/contentmapping/add', {
    content,
    type: 1,
  });
  if (!mapping?.id) return '';
  const code = await request.post<{ miniUrl?: string } | null>(
    '/b/wechatminiwxa/getWxaCodeUnlimit',
    {
      width: 3000,
      auto_color: false,
      is_hyaline: true,
      appId: appConfig.resumeAppId,
      page: 'pages/aunt/auntDetail/auntDetail',
      scene: `id=${mapping.id}`,
    },
  );
  return code?.miniUrl ?? '';
}

/** Loads what one business card shows, once. */
export function useBusinessCard(
  navigation: Navigation,
  id: Id | undefined,
  showPhone: boolean | undefined,
) {
  /** Null when the back end knows no such worker. */
  const [aunt, setAunt] = useState<AuntRecord | null>();
  const [hasFailed, setFailed] = useState(false);
  const [shop, setShop] = useState<ShopInfo>({});
  const [code, setCode] = useState('');

  useEffect(() => {
    let isShown = true;
    const hold =
      <T>(set: (value: T) => void) =>
      (value: T) => {
        if (isShown) set(value);
      };
    request.post<AuntRecord | null>('/b/aunt/queryAuntDetail', { id }, true).then(
      hold(setAunt),
      // The request has said why.
      () => {
        if (!isShown) return;
        setFailed(true);
        setTimeout(() => isShown && goBackIfShown(navigation), LEAVING);
      },
    );
    getShopInfo().then(hold(setShop), () => {});
    loadCode(id, showPhone).then(
      hold(setCode),
      hold((failure) => MessageTips.showTips(failureText(failure))),
    );
    return () => {
      isShown = false;
    };
  }, [navigation, id, showPhone]);

  return { aunt, hasFailed, shop, code };
}
