import { newNumber, stored } from './database';
import { numberOf } from './drawings/svg';
import type { Handlers } from './handlers';
import { samplePicture } from './sample';

/** Long texts behind the short ids that fit into a mini-program code. */
export const mappedContents = stored(() => new Map<number, string>());

/** Codes lie in a folder of the picture store, where posters that are put together find them. */
const codePicture = (text: string) => samplePicture(`pelcloud/qrcode-${numberOf(text)}.png`);

/** Codes and links that lead from outside into a page or a mini program. */
export const contentMapping: Handlers = {
  '/core/contentmapping/add': ({ db, body }) => {
    const id = newNumber(db);
    mappedContents(db).set(id, body.content);
    return { id };
  },
  '/b/wechatminiwxa/getWxaCodeUnlimit': ({ body }) => ({
    miniUrl: codePicture(`${body.page ?? ''}-${body.scene ?? ''}`),
  }),
  '/b/wechatminiwxa/getCollaborateWxaCode': ({ body }) => ({
    miniUrl: codePicture(`${body.page ?? ''}-${body.scene ?? ''}`),
  }),
  '/b/wechatminiwxa/getCustomerCodeUnlimit': ({ body }) => ({
    miniUrl: codePicture(`${body.page ?? ''}-${body.scene ?? ''}`),
  }),
  /** With a page of the mini program the code leads there, else to the shop's site. */
  '/b/wechatminiwxa/queryMicroStoreQrcode': ({ body, user }) =>
    body.wechatMini
      ? { imageUrl: codePicture(JSON.stringify(body.wechatMini)) }
      : { type: 1, qrcodeUrl: codePicture(`site-${user.shopId}`) },
  '/b/wechatminiwxa/checkMicroStoreExist': () => null,
  '/core/wechatminiwxa/generateUrlLink': ({ db }) => ({
    urlLink: `sim://mobileWeb/link/${newNumber(db)}.html`,
  }),
  '/core/shorturl/create': ({ db }) => ({ url: `sim://mobileWeb/s/${newNumber(db)}.html` }),
  '/core/qrcode/getQrCodeUrl': ({ body }) => codePicture(String(body.text ?? '')),
  '/core/oss/watermark': ({ body }) => codePicture(JSON.stringify(body.itemList)),
  '/core/appversion/downloadUrl': () => codePicture('download'),
};
