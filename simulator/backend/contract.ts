import type { ContractAssignRecord, ContractRow } from '../../src/contracts/records';
import { contracts } from './contracts';
import { stored } from './database';
import type { Handlers } from './handlers';
import { workers } from './people';
import { findRow, listing } from './rows';

type Row = ContractRow & {
  bizId: number;
  bizType: number;
  contractType: number;
  contractAssignRecordList: ContractAssignRecord[];
};

const stateOf = (effectTime: number, expireTime: number) =>
  effectTime > Date.now() ? 0 : expireTime < Date.now() ? 4 : 1;

export const contractRows = stored<Row[]>((db) =>
  contracts(db).map(({ id, customer, auntId, effectTime, expireTime, ...contract }, index) => ({
    id,
    ...contract,
    state: stateOf(effectTime, expireTime),
    customerName: customer.customerName,
    customerMidFee: 180000 + (index % 4) * 20000,
    remark: index % 3 ? '' : '客户希望周末休息，节假日提前一周商量。',
    bizId: customer.id,
    bizType: 1,
    contractType: 0,
    contractAssignRecordList: [
      {
        id: 40001 + index,
        auntId,
        auntName: findRow(workers(db), auntId).identity.name,
        auntSalary: 680000 + (index % 5) * 40000,
        customerMidFee: 60000,
        effectTime,
        expireTime,
        mustSalary: 680000,
        actualSalary: 0,
      },
    ],
  })),
);

export const contract: Handlers = {
  '/b/contract/queryPageList': listing(contractRows, {
    bizId: 'bizId',
    bizType: 'bizType',
    contractType: 'contractType',
  }),
  '/b/contractassignrecord/update': ({ db, body }) => {
    const records = contractRows(db).flatMap((row) => row.contractAssignRecordList);
    Object.assign(findRow(records, body.id), body);
    return null;
  },
};
