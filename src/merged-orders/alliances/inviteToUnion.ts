/*
 * Builds one mini program card from a partly known alliance record and hands it to the share
 * service, with the joining page's address carrying what that page needs to show.
 */
import { getSpShareEnv } from '../../services/certificateConfig';
import { appConfig } from '../../config/appConfig';
import { settings } from '../../config/settings';
import { share } from '../../services/nativeAPI/share';
import type { Id } from '../../services/request/sent';
import { pageAddress } from '../../services/sharing/pageAddress';
import { heDanPictures } from '../pictures';
import type { UnionRecord } from '../records';

/** Sends a card to a WeChat chat by which another company joins the alliance. */
export function inviteToUnion(id: Id, union: Partial<UnionRecord>): void {
  // Either name may be missing: without `addUserName` the title begins at 邀请你加入, and an empty or
  // absent `unionName` reads 联盟 there, while the page address gets both as they are.
  const { addUserName, unionName, headImgUrl, companyName } = union;
  share
    .shareSP(
      `${addUserName ?? ''}邀请你加入${unionName || '联盟'},诚信合单，互助共赢!(联盟详情)`,
      settings.webOrigin,
      '',
      heDanPictures.invitation,
      appConfig.heDanOriginalId,
      pageAddress('pages/union/joinUnion/joinUnion', {
        unionId: id,
        headImgUrl,
        companyName,
        name: addUserName,
        unionName,
      }),
      getSpShareEnv(),
    )
    // The host tells how it ends.
    .catch(() => {});
}
