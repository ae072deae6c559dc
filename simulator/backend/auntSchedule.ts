import type { Booking as ListedBooking } from '../../src/workers/api';
import { contractRows } from './contractRecords';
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

const CANCELLED = 2;

/** Whom the contracts send now, and whom they have sent. */
const contractBookings = (db: Database): Booking[] =>
  contractRows(db)
    .filter(({ state, expireTime }) => state !== CANCELLED && expireTime > Date.now())
    .flatMap(({ id, contractAssignRecordList, customerName, ...contract }) =>
      contractAssignRecordList.map(({ id: number, auntId, effectTime, expireTime }) => ({
        id: 810000 + number,
        auntId,
        startTime: effectTime ?? 0,
        endTime: expireTime ?? 0,
        source: 1,
        contractId: String(id),
        customerName: customerName ?? '',
        productName: contract.productName ?? '',
        addTime: contract.addTime,
        addUserName: contract.addUserName ?? '',
      })),
    );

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

const others = stored(otherBookings);
const bookings = (db: Database) => [...contractBookings(db), ...others(db)];

export const auntSchedule: Handlers = {
  /** The coming year of a worker, whatever month of it the query names. */
  '/b/auntworkschedule/list': listing(bookings, { auntId: 'auntId' }, { pageSize: 1000 }),
};
