import { stored } from './database';
import type { Handlers } from './handlers';
import { customers, workers } from './people';
import { listing } from './rows';
import { DAY, dayAt, pick } from './sample';

/** When workers are booked, and how they are insured. */

export interface ScheduleEntry {
  id: number;
  auntId: string;
  startTime: number;
  endTime: number;
  /** 1 a contract, 2 a booking from outside. */
  source: number;
  contractId: string;
  productName: string;
  customerName: string;
  addTime: number;
  addUserName: string;
}

// First day from today on, days, and whether a contract stands behind it.
const periods = [
  [-40, 130, true],
  [118, 26, false],
  [190, 60, true],
  [275, 140, false],
] as const;

export const scheduleEntries = stored<ScheduleEntry[]>((db) =>
  workers(db).flatMap((worker, at) => {
    const isBusy = worker.jobStatus === '上工中';
    const count = at === 0 ? periods.length : isBusy ? 1 + (at % 2) : 0;
    return periods.slice(0, count).map(([from, days, isContract], index) => {
      const startTime = dayAt(from + (at % 9), '00:00');
      return {
        id: 810000 + at * 10 + index,
        auntId: String(worker.id),
        startTime,
        endTime: startTime + days * DAY,
        source: isContract ? 1 : 2,
        contractId: isContract ? String(30001 + at) : '',
        productName: worker.jobIntensionsList[0]!,
        customerName: pick(customers(db), at + index).customerName,
        addTime: dayAt(from - 4 > 0 ? -3 : from - 4, '14:12'),
        addUserName: worker.addUserName,
      };
    });
  }),
);

const insurances = stored((db) =>
  workers(db).flatMap(({ identity }, at) =>
    [1, 50, 2].slice(0, at ? at % 3 : 3).map((unitId, index) => ({
      orderNo: `B${202600001 + at * 10 + index}`,
      insuredName: identity.name,
      title: pick(['家政综合险', '雇主责任险'], index),
      /** The period insured: 1 a year, 2 a month, 50 for 26 days. */
      unitId,
      orderState: 2,
      effectDate: dayAt(-90 * index - 20, '00:00'),
      expireDate: dayAt(-90 * index - 20 + ({ 1: 365, 2: 30 }[unitId] ?? 26), '00:00'),
      addTime: dayAt(-90 * index - 21, '11:30'),
    })),
  ),
);

export const auntSchedule: Handlers = {
  /** The coming year of a worker, whatever month of it the query names. */
  '/b/auntworkschedule/list': listing(scheduleEntries, { auntId: 'auntId' }, { pageSize: 1000 }),
  '/b/insurance/queryOrderPage': listing(insurances, {
    insuredName: 'insuredName',
    insuredNameLike: 'insuredName',
    orderState: 'orderState',
  }),
};
