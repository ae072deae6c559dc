import { stored } from './database';
import { customers, type Lead } from './leads';
import { workers } from './people';
import { pick } from './sample';

/** Who works for whom: a signed customer, and the worker whom the company sends. */
export interface Contract {
  id: number;
  customer: Lead;
  auntId: number;
  productName: string;
  effectTime: number;
  expireTime: number;
  addTime: number;
  addUserName: string;
}

export const contracts = stored<Contract[]>((db) => {
  const busy = workers(db).filter(({ jobStatus }) => jobStatus === '上工中');
  const free = workers(db).filter(({ jobStatus }) => jobStatus !== '上工中');
  return customers(db)
    .filter(({ contractVo }) => contractVo)
    .map((customer, index) => {
      const { contractVo, addTime, dealUserName } = customer;
      const isToCome = contractVo!.effectTime > Date.now();
      // Of five contracts in a row two are to come, one after the other.
      const worker = isToCome ? pick(free, Math.floor(index / 5)) : pick(busy, index);
      return {
        id: 30001 + index,
        customer,
        auntId: worker.id,
        ...contractVo!,
        addTime,
        addUserName: dealUserName,
      };
    });
});
