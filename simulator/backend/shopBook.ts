import { isSame } from '../../src/services/values/isSame';
import type { Id } from '../../src/services/request/sent';
import { CUSTOMER, RECEIVED, WORKER } from '../../src/shared/books/books';
import { employees } from './company';
import { accountName } from './companyAccounts';
import { contractRows, type ContractOfShop } from './contractRecords';
import { newId, stored, type Database } from './database';
import type { ApiCall } from './handlers';
import { workers } from './people';
import { DAY, dayAt, pastTime, pick } from './sample';

/** The shop's books: what has come and gone through its accounts. Money is fen. */

export interface BookEntry {
  id: Id;
  receiptNo: string;
  amount: number;
  itemName?: string;
  inOutType: number;
  payType?: number;
  remark?: string;
  userId?: Id;
  addTime?: number;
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
  addUserId?: Id;
  /** What its account held after it. */
  balance?: number;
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
        userName: worker.identity.name,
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
            userName: (userType === CUSTOMER ? contract.customerName : contract.auntName) ?? '',
            userType,
            bizNo: contract.id,
            bizType: 2,
            // A worker who comes back has two assignments, and money of each.
            sceneNo: userType === WORKER ? contract.contractAssignRecordList.at(-1)?.id : undefined,
            addTime: Math.min(contract.addTime + (1 + index) * DAY, pastTime(0, '17:30')),
            addUserName: contract.addUserName ?? '',
          };
        }),
    );

/** Money that has to do with neither a customer nor a worker. */
const mixedEntries = (db: Database): BookEntry[] =>
  [
    [1, 260000, '房租补贴', 3, '第二季度'],
    [2, 48050, '办公用品', 1, ''],
    [2, 320000, '门店房租', 3, '含物业费'],
    [1, 9900, '杂项', 2, ''],
    [1, 30000000, '代收工资', 3, '上半年'],
  ].map(([inOutType, amount, itemName, payType, remark], index) => ({
    id: `SJM${index}`,
    receiptNo: `SJM${index}`,
    inOutType: Number(inOutType),
    amount: Number(amount),
    itemName: String(itemName),
    payType: Number(payType),
    remark: String(remark),
    userType: 3,
    addTime: pastTime(index ** 3, '11:20'),
    addUserId: pick(employees(db), index).id,
    addUserName: pick(employees(db), index).name,
  }));

const entries = stored<BookEntry[]>((db) => [
  ...workerEntries(db),
  ...contractEntries(db),
  ...mixedEntries(db),
]);

/** The book, with what each account held after every entry. */
export function bookEntries(db: Database): BookEntry[] {
  const held = new Map<number | undefined, number>();
  for (const entry of entries(db).toSorted((a, b) => (a.addTime ?? 0) - (b.addTime ?? 0))) {
    const { payType, inOutType, amount } = entry;
    const balance = (held.get(payType) ?? 0) + (isSame(inOutType, 1) ? amount : -amount);
    held.set(payType, balance);
    entry.balance = balance;
    entry.payTypeName ??= accountName(db, payType);
  }
  return entries(db);
}

/** Money that a client has paid at the counter. */
export function bookSale(
  { db, user }: Pick<ApiCall, 'db' | 'user'>,
  sale: Pick<BookEntry, 'amount' | 'itemName' | 'payType' | 'userId' | 'userName'>,
): void {
  if (!sale.amount) return;
  const id = `SJ${newId(db)}`;
  entries(db).push({
    ...sale,
    id,
    receiptNo: id,
    payType: Number(sale.payType),
    inOutType: RECEIVED,
    userType: CUSTOMER,
    addTime: Date.now(),
    addUserId: user.id,
    addUserName: user.name,
  });
}
