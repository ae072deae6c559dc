import { isSame } from '../../src/services/values/isSame';
import { yuanOf } from '../../src/services/values/money';
import type { Id } from '../../src/services/request/sent';
import { WORKER } from '../../src/shared/books/books';
import type { WorkerBankCard } from '../../src/workers/api';
import { logAction } from './actionlog';
import { aunts } from './aunts';
import { nameOfClient } from './cleaningClients';
import { accountName } from './companyAccounts';
import { newId, stored, type Database } from './database';
import type { Handlers } from './handlers';
import { leads } from './leads';
import { workers } from './people';
import { adding, matching, pageOf, updating, type Filters } from './rows';
import { pick } from './sample';
import { bookEntries, type BookEntry } from './shopBook';

/** Workers' bank cards, and what is entered into the shop's books. Money is fen. */

interface BankCard extends WorkerBankCard {
  auntId: Id;
}

const banks = ['中国工商银行', '中国农业银行', '中国建设银行', '招商银行'];

const bankCards = stored<BankCard[]>((db) =>
  workers(db)
    .filter((_, index) => index % 3 !== 1)
    .map(({ id, identity }, index) => ({
      id: `K${id}`,
      auntId: String(id),
      auntName: identity.name,
      bankName: pick(banks, index),
      cardNumber: `622202000000000${String(1000 + index)}`,
      accountBank: `${pick(banks, index)}杭州文三路支行`,
      cardType: '借记卡',
    })),
);

const bookFilters: Filters<BookEntry> = {
  /** The customer or worker, or who has recorded it. */
  userId: (wanted, { userId, addUserId }) => [userId, addUserId].some((id) => isSame(id, wanted)),
  minAddTime: 'addTime',
  maxAddTime: 'addTime',
  itemName: 'itemName',
  userType: 'userType',
  inOutType: 'inOutType',
  bizNo: 'bizNo',
  bizType: 'bizType',
};

/** Of a worker, or of a customer, whom his lead or his orders have made known. */
function nameOf(db: Database, userType: unknown, userId: Id): string | undefined {
  const isTheirs = ({ id }: { id: Id }) => isSame(id, userId);
  if (isSame(Number(userType), WORKER)) return aunts(db).find(isTheirs)?.identity.name;
  return (
    nameOfClient(db, userId) ||
    leads(db).find(({ customerId }) => isSame(customerId, userId))?.customerName
  );
}

export const auntMoney: Handlers = {
  '/b/auntbankcard/queryByAuntId': (call) =>
    matching(bankCards(call.db), { auntId: 'auntId' }, call).at(-1) ?? {},
  '/b/auntbankcard/create': adding(bankCards),
  '/b/auntbankcard/update': updating(bankCards),

  '/b/shopbookkeep/queryPageList': (call) =>
    pageOf(matching(bookEntries(call.db), bookFilters, call), {
      // What belongs to one person or thing comes as a whole.
      pageSize: call.body.userType || call.body.bizNo ? 1000 : 20,
      ...call.body,
    }),
  '/b/shopbookkeep/queryAmountStatistics': (call) => {
    const found = matching(bookEntries(call.db), bookFilters, call);
    const total = (type: number) =>
      found.reduce((sum, { inOutType, amount }) => sum + (inOutType === type ? amount : 0), 0);
    return { inAmount: total(1), outAmount: total(2) };
  },
  '/b/shopbookkeep/add': adding(bookEntries, (call) => {
    const { bizNo, inOutType, itemName, amount, payType, userId, userType } = call.body;
    const direction = inOutType === 1 ? '收款' : '付款';
    if (bizNo) logAction(call, bizNo, `记了一笔${direction}：${itemName} ${yuanOf(amount)}元`);
    return {
      receiptNo: `SJ${newId(call.db)}`,
      addUserName: call.user.name,
      // Work orders read the same text under another name.
      financeType: itemName,
      payTypeName: accountName(call.db, payType),
      userName: nameOf(call.db, userType, userId),
    };
  }),
};
