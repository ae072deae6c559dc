import { Failure } from '../../services/failure';
import { queryPageCode } from '../../services/publicTool/qrCodeTool';
import { ask } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import { myShop } from '../../services/login/session';
import { refreshSharer } from '../../services/sharing/knowSharer';
import { isSame } from '../../services/values/isSame';
import type { AuntRecord } from '../worker/records';
import { urlsOf } from '../../services/navigation/urlTable';
import { URLConfig_AuntManage } from '../worker/api';

const urls = urlsOf(URLConfig_AuntManage);

type ShopSharing = Sent<{ auntShareResumeName: number }>;

/**
 * How the user's shop shares its workers: 0 under their surname alone. It comes once it is known
 * which one that is by now, since all that is shared names it.
 */
export async function queryShopSharing(): Promise<ShopSharing> {
  const { id } = myShop();
  const asked = ask<ShopSharing | null>('/b/shop/queryById', { id });
  const [shop] = await Promise.all([asked, refreshSharer()]);
  // A colleague has moved him to another one.
  if (!isSame(id, myShop().id)) return queryShopSharing();
  // Without it a whole name could go out where surnames alone are shared.
  if (!shop) throw new Failure('门店信息加载失败，请稍后重试');
  return shop;
}

/** The photos without the shop's mark. */
export async function queryUnmarkedPhotos(id: Id): Promise<string[]> {
  const aunt = await ask<AuntRecord | null>(urls.queryAuntDetail, {
    id,
    waterState: 0,
  });
  return aunt?.photoVideo?.photos ?? [];
}

/** Address of a picture: the code that leads to a page. */
export const queryQrPicture = (text: string) => queryPageCode(text, 500);
