/*
 * Answers requests about the company's shops, the company itself and its app. Shops and employees
 * are shared rows: a shop's new name is written through to its employees, while the number of
 * accounts is worked out at each listing instead of being stored.
 */
import { company, employees, shops, type Shop } from './company';
import { newId, type Database } from './database';
import { withoutLogin, type ApiCall, type Handlers } from './handlers';
import { adding, findRow, pageOf, reading } from './rows';

const currentShop = ({ db, user }: ApiCall): Shop => findRow(shops(db), user.shopId);

/**
 * Pairs by place with `firstCharacters`, so both need the same length and order. I, U and V are
 * left out because no pinyin syllable starts with them.
 */
const letters = 'ABCDEFGHJKLMNOPQRSTWXYZ';
/** The first character under each letter in the order of pinyin. */
const firstCharacters = [...'阿八嚓哒妸发旮哈讥咔垃妈拏噢妑七呥仨他穵夕丫帀'];
const { compare } = new Intl.Collator('zh-CN-u-co-pinyin');

/**
 * A Chinese name falls under the last letter whose first character does not sort after it: 杭州
 * comes after 哈 and before 讥, hence H. What sorts before 阿, such as a digit, finds no place and
 * goes under #.
 */
const initialOf = (name: string) =>
  /^[a-z]/i.test(name)
    ? name[0]!.toUpperCase()
    : (letters[firstCharacters.findLastIndex((first) => compare(name, first) >= 0)] ?? '#');

/** Shops under their initial letter, as the shop picker lists them. */
function shopsByLetter(db: Database) {
  const charSet = [...new Set(shops(db).map(({ name }) => initialOf(name)))].sort();
  const pinyinGroupVoList = charSet.map((title) => ({
    title,
    dateList: shops(db)
      .filter(({ name }) => initialOf(name) === title)
      .map((shop) => ({ ...shop, isGrant: shop.isGrant ?? 0 })),
  }));
  return { pinyinGroupVoList, charSet };
}

/** With the number of accounts that are in use there. */
const withAccounts = (db: Database, each: Shop) => ({
  ...each,
  employeeNum: employees(db).filter(
    ({ shopId, state }) => shopId === each.id && String(state) === '1',
  ).length,
});

export const shop: Handlers = {
  '/b/shop/query': currentShop,
  '/b/shop/queryById': reading(shops),
  '/b/shop/queryPageList': (call) => {
    // Asks for 500 rows unless the request sets a size. Accounts are counted afterwards, for the
    // rows of the page alone.
    const page = pageOf(shops(call.db), { pageSize: 500, ...call.body });
    return { ...page, dataList: page.dataList.map((each) => withAccounts(call.db, each)) };
  },
  '/b/shop/queryList4Pinyin': ({ db }) => shopsByLetter(db),
  '/b/shop/add': adding(shops, ({ db, user }) => {
    const id = `S${newId(db)}`;
    return { id, shopId: id, companyId: user.companyId, logoUrl: company(db).logoUrl };
  }),
  '/b/shop/update': (call) => {
    const { id, name } = Object.assign(findRow(shops(call.db), call.body.id), call.body);
    // Employees carry a copy of the shop's name, which would go stale without this.
    for (const each of employees(call.db)) if (each.shopId === id) each.shopName = name;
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
