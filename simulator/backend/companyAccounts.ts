import { isSame } from '../../src/services/values/isSame';
import type { Id } from '../../src/services/request/sent';
import { shops } from './company';
import { newNumber, stored, type Database } from './database';
import type { Handlers } from './handlers';
import { adding, findRow } from './rows';
import { samplePicture } from './sample';

/** The accounts through which the company's money comes and goes. */

interface CompanyAccount {
  id: Id;
  /** 1 Alipay, 2 WeChat, 3 a bank card, 5 one without a code. Books refer to an account by it. */
  payType: number;
  payTypeName: string;
  /** "1" or "0", as the forms write them. */
  isOpen: string;
  qrcode: string;
  qrcodeIsOpen: string;
  applyShopList: Id[];
}

const seeds = [
  [1, '支付宝', 'qrcode-701.png'],
  [2, '微信', 'qrcode-702.png'],
  [3, '银行卡', ''],
  [4, '现金', ''],
  [5, '对公转账', ''],
  [6, '旧收款码', 'qrcode-703.png'],
] as const;

const accounts = stored<CompanyAccount[]>((db) =>
  seeds.map(([payType, payTypeName, code]) => ({
    id: 700 + payType,
    payType,
    payTypeName,
    isOpen: payType === 6 ? '0' : '1',
    qrcode: code && samplePicture(code),
    qrcodeIsOpen: code && payType !== 6 ? '1' : '0',
    applyShopList: shops(db)
      .slice(0, payType === 3 ? 1 : undefined)
      .map(({ id }) => id),
  })),
);

export const accountName = (db: Database, payType?: Id | null) =>
  accounts(db).find((account) => isSame(account.payType, payType))?.payTypeName;

export const companyAccounts: Handlers = {
  '/b/companyacctsetting/queryCompanyList4All': ({ db }) => accounts(db),
  /** What the user's shop may book money on. */
  '/b/companyacctsetting/queryShopList': ({ db, user }) =>
    accounts(db).filter(
      ({ isOpen, applyShopList }) =>
        isSame(isOpen, 1) && applyShopList.some((id) => isSame(id, user.shopId)),
    ),
  '/b/companyacctsetting/add': adding(accounts, ({ db, body }) => ({
    payType: newNumber(db),
    isOpen: '0',
    qrcode: '',
    qrcodeIsOpen: '0',
    applyShopList: [],
    ...body,
  })),
  '/b/companyacctsetting/update': ({ db, body }) => {
    Object.assign(findRow(accounts(db), body.id), body);
    return null;
  },
};
