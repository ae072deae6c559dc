import { company, shops, type Shop } from './company';
import { newId, type Database } from './database';
import { findRow, pageOf, withoutLogin, type ApiCall, type Handlers } from './handlers';
import { dayAt } from './sample';

const currentShop = ({ db, user }: ApiCall): Shop => findRow(shops(db), user.shopId);

/** Shops under their initial letter, as the shop picker lists them. */
function shopsByLetter(db: Database) {
  return [
    {
      pinyin: 'A',
      dateList: shops(db).map((shop) => ({ ...shop, isGrant: shop.isGrant ?? 0 })),
    },
  ];
}

export const shop: Handlers = {
  '/b/shop/query': currentShop,
  '/b/shop/queryById': ({ db, body }) => findRow(shops(db), body.id),
  '/b/shop/queryPageList': ({ db, body }) =>
    pageOf(shops(db), { ...body, pageSize: body.pageSize || 500 }),
  '/b/shop/queryList4Pinyin': ({ db }) => ({ pinyinGroupVoList: shopsByLetter(db) }),
  '/b/shop/add': ({ db, body }) => {
    const id = `S${newId(db)}`;
    const { companyId, logoUrl } = shops(db)[0]!;
    shops(db).push({ companyId, logoUrl, ...body, id, shopId: id, addTime: dayAt(0) });
    return null;
  },
  '/b/shop/update': ({ db, body }) => {
    Object.assign(findRow(shops(db), body.id), body);
    return null;
  },

  /** The shop's own app: this company uses the product's. */
  '/cor/crmpackinforel/query': ({ db }) => ({
    applicationId: 'com.example.housekeeping',
    wxAppId: '',
    wxAppSecret: '',
    androidIconUrlList: [{ imageUrl: company(db).logoUrl }],
  }),

  '/b/company/query': ({ db }) => company(db),
  '/b/company/queryById': withoutLogin(({ db }) => {
    const { id, name, slogan, logoUrl } = company(db);
    return { id, name, slogan, logoUrl };
  }),
};
