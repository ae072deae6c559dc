import type { Booking as ListedBooking } from '../../src/workers/api';
import { contracts } from './contracts';
import { stored, type Database } from './database';
import type { Handlers } from './handlers';
import { customers } from './leads';
import { workers, type Worker } from './people';
import { listing } from './rows';
import { dayAt, pick } from './sample';

/** When workers are booked, and how they are insured. */

export interface Booking extends ListedBooking {
  id: number;
  auntId: string;
}

const contractBookings = (db: Database): Booking[] =>
  contracts(db).map(({ id, auntId, customer, effectTime, expireTime, ...contract }) => ({
    ...contract,
    id: 810000 + id,
    auntId: String(auntId),
    startTime: effectTime,
    endTime: expireTime,
    source: 1,
    contractId: String(id),
    customerName: customer.customerName,
  }));

/** The first worker's year is full; others at work without a contract of ours found it themselves. */
function otherPeriods(db: Database, { id, jobStatus }: Worker, at: number): [number, number][] {
  if (at === 0)
    return [
      [110, 26],
      [275, 140],
    ];
  const isTaken = jobStatus !== '上工中' || contracts(db).some(({ auntId }) => auntId === id);
  return isTaken ? [] : [[-at, 140]];
}

const otherBookings = (db: Database): Booking[] =>
  workers(db).flatMap((worker, at) =>
    otherPeriods(db, worker, at).map(([from, days], index) => ({
      id: 820000 + at * 10 + index,
      auntId: String(worker.id),
      startTime: dayAt(from, '00:00'),
      endTime: dayAt(from + days, '00:00'),
      source: 2,
      productName: worker.jobIntensionsList[0],
      customerName: pick(customers(db), at + index).customerName,
      addTime: dayAt(Math.min(from, 0) - 3, '14:12'),
      addUserName: worker.addUserName,
    })),
  );

export const bookings = stored((db) => [...contractBookings(db), ...otherBookings(db)]);

export const insurances = stored((db) =>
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
  '/b/auntworkschedule/list': listing(bookings, { auntId: 'auntId' }, { pageSize: 1000 }),
  '/b/insurance/queryOrderPage': listing(insurances, {
    insuredName: 'insuredName',
    insuredNameLike: 'insuredName',
    orderState: 'orderState',
  }),
};
