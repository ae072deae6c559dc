import { isSame } from '../../src/services/isSame';
import { yuanOf } from '../../src/services/money';
import type { Id } from '../../src/services/request/sent';
import type { BookkeepingEntry } from '../../src/workers/money/bookkeeping';
import type { WorkerBankCard } from '../../src/workers/api';
import { logAction } from './actionlog';
import { nameOfClient } from './cleaningClients';
import { accountName } from './companyAccounts';
import { contractRows, type ContractOfShop } from './contractRecords';
import { newId, stored, type Database } from './database';
import type { Handlers } from './handlers';
import { workers } from './people';
import { adding, listing, matching, updating, type Filters } from './rows';
import { DAY, dayAt, pick } from './sample';

/** Workers' bank cards and the shop's books. Money is fen. */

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

const CUSTOMER = 1;
const WORKER = 6;

export interface BookEntry extends BookkeepingEntry {
  id: Id;
  /** Whom the money came from or went to: 1 a customer, 6 a worker. */
  userType: number;
  /** What it belongs to: a lead (type 1), a contract (2) or a work order (4). */
  bizNo?: Id;
  bizType?: number;
  /** The assignment to a contract for which a worker paid or was paid. */
  sceneNo?: Id;
  addUserName?: string;
  financeType?: string;
  payTypeName?: string;
  userName?: string;
}

const movements = [
  [1, 30000, '中介费', 2, ''],
  [2, 850000, '家政员工资', 3, '七月工资，含两天加班'],
  [1, 12050, '保险费', 1, '家政综合险，代缴'],
  [2, 28000, '小时工', 4, ''],
  [1, 9990, '培训费', 2, '收纳培训'],
] as const;

const workerEntries = (db: Database): BookEntry[] =>
  workers(db).flatMap((worker, at) =>
    Array.from({ length: at ? at % 4 : 12 }, (_, index) => {
      const [inOutType, amount, itemName, payType, remark] = pick(movements, at + index);
      const number = `SJ${worker.id}${String(index + 1).padStart(2, '0')}`;
      return {
        id: number,
        receiptNo: number,
        inOutType,
        amount,
        itemName,
        payType,
        remark,
        userId: String(worker.id),
        userType: WORKER,
        addTime: dayAt(-2 - index * 13, '15:40'),
        addUserName: worker.addUserName,
      };
    }),
  );

/** What a contract brings and costs: user, direction, amount, item, account, remark. */
const contractMovements = (contract: ContractOfShop) =>
  [
    [CUSTOMER, 1, contract.customerMidFee, '中介费', 2, ''],
    [CUSTOMER, 1, 50000, '合同尾款', 1, '签约当天付清'],
    [WORKER, 1, 20050, '上户费', 2, ''],
    [WORKER, 2, contract.auntSalary, '发放工资', 3, '上月工资'],
    [CUSTOMER, 2, 9990, '退费', 4, '退还体检费'],
  ] as const;

const contractEntries = (db: Database): BookEntry[] =>
  contractRows(db)
    .slice(0, 12)
    .flatMap((contract, at) =>
      contractMovements(contract)
        .slice(0, at ? at % 5 : 5)
        .map(([userType, inOutType, amount, itemName, payType, remark], index) => {
          const number = `SJ${contract.id}${index}`;
          return {
            id: number,
            receiptNo: number,
            inOutType,
            amount: amount ?? 0,
            itemName,
            payType,
            remark,
            userId: String(userType === CUSTOMER ? contract.customerId : contract.auntId),
            userType,
            bizNo: contract.id,
            bizType: 2,
            // A worker who comes back has two assignments, and money of each.
            sceneNo: userType === WORKER ? contract.contractAssignRecordList.at(-1)?.id : undefined,
            addTime: contract.addTime + (1 + index) * DAY,
            addUserName: contract.addUserName ?? '',
          };
        }),
    );

export const bookEntries = stored<BookEntry[]>((db) => [
  ...workerEntries(db),
  ...contractEntries(db),
]);

const bookFilters: Filters<BookEntry> = {
  userId: 'userId',
  userType: 'userType',
  inOutType: 'inOutType',
  bizNo: 'bizNo',
  bizType: 'bizType',
};

export const auntMoney: Handlers = {
  '/b/auntbankcard/queryByAuntId': (call) =>
    matching(bankCards(call.db), { auntId: 'auntId' }, call).at(-1) ?? {},
  '/b/auntbankcard/create': adding(bankCards),
  '/b/auntbankcard/update': updating(bankCards),

  '/b/shopbookkeep/queryPageList': listing(bookEntries, bookFilters, { pageSize: 1000 }),
  '/b/shopbookkeep/queryAmountStatistics': (call) => {
    const found = matching(bookEntries(call.db), bookFilters, call);
    const total = (type: number) =>
      found.reduce((sum, { inOutType, amount }) => sum + (inOutType === type ? amount : 0), 0);
    return { inAmount: total(1), outAmount: total(2) };
  },
  '/b/shopbookkeep/add': adding(bookEntries, (call) => {
    const { bizNo, inOutType, itemName, amount, payType, userId, userType } = call.body;
    const worker = workers(call.db).find(({ id }) => isSame(id, userId));
    const direction = inOutType === 1 ? '收款' : '付款';
    if (bizNo) logAction(call, bizNo, `记了一笔${direction}：${itemName} ${yuanOf(amount)}元`);
    return {
      receiptNo: `SJ${newId(call.db)}`,
      addUserName: call.user.name,
      // Work orders read the same text under another name.
      financeType: itemName,
      payTypeName: accountName(call.db, payType),
      userName: isSame(userType, WORKER) ? worker?.identity.name : nameOfClient(call.db, userId),
    };
  }),
};
