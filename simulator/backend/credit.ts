import { aunts } from './aunts';
import type { Handlers } from './handlers';

const ITEMS = 9;
/** The report's item that checks the identity. */
const IDENTITY = 9;

export const credit: Handlers = {
  /** The newest report on an identity number; every fifth worker has none yet. */
  '/b/report/queryCreditByIdCard': ({ db, body }) => {
    const worker = aunts(db).find(({ identity }) => identity.idcard === body.idCard);
    if (!worker || worker.id % 5 === 0) return null;
    const failed = worker.id % 5 === 3 ? 1 + (worker.id % ITEMS) : 0;
    const items = Array.from({ length: ITEMS }, (_, index) => index + 1);
    return {
      apiBillPoList: items
        .filter((itemId) => itemId !== IDENTITY || worker.id % 5 !== 2)
        .map((itemId) => ({ itemId, commonBo: { checkResult: itemId === failed ? 2 : 1 } })),
    };
  },
};
