import { dayjs } from '../../src/services/values/dates';
import type { ScheduleEntry } from '../../src/operations/schedule/records';
import type { Booking as ListedBooking } from '../../src/workers/api';
import { auntFilters } from './auntQuery';
import { aunts } from './aunts';
import { contractRows } from './contractRecords';
import { contracts } from './contracts';
import { isAdded, stored, type Database } from './database';
import type { ApiCall, Handlers } from './handlers';
import { customers } from './leads';
import { serviceProducts, type Worker } from './people';
import { adding, deleting, findRow, listing, matching, pageOf, reading } from './rows';
import { DAY, dayAt, pick } from './sample';

/** When workers are booked, and how they are insured. */

export interface Booking extends ListedBooking, Omit<ScheduleEntry, keyof ListedBooking> {
  id: number;
  auntId: string;
  startTime: number;
  endTime: number;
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
        customerPhone: contract.customerPhone ?? '',
        productName: contract.productName ?? '',
        addTime: contract.addTime,
        addUserName: contract.addUserName ?? '',
      })),
    );

/** The first worker's year is full; others at work without a contract of ours found it themselves. */
function otherPeriods({ jobStatus }: Worker, at: number, hasContract: boolean): [number, number][] {
  if (at === 0)
    return [
      [110, 26],
      [275, 140],
    ];
  return jobStatus !== '上工中' || hasContract ? [] : [[-(at % 60), pick([140, 60, 200, 90], at)]];
}

function otherBookings(db: Database): Booking[] {
  const contracted = new Set(contracts(db).map(({ auntId }) => auntId));
  const known = aunts(db).filter((worker) => !isAdded(worker));
  return known.flatMap((worker, at) =>
    otherPeriods(worker, at, contracted.has(worker.id)).map(([from, days], index) => {
      const { customerName, customerPhone } = pick(customers(db), at + index);
      const productName = worker.jobIntensionsList[0] ?? serviceProducts[0]!.name;
      return {
        id: 820000 + at * 10 + index,
        auntId: String(worker.id),
        startTime: dayAt(from, '00:00'),
        endTime: dayAt(from + days, '00:00'),
        source: 2,
        productId: serviceProducts.find(({ name }) => name === productName)?.id,
        productName,
        customerName,
        customerPhone,
        addTime: dayAt(Math.min(from, 0) - 3, '14:12'),
        addUserName: worker.addUserName,
      };
    }),
  );
}

const others = stored(otherBookings);
const bookings = (db: Database) =>
  [...contractBookings(db), ...others(db)].toSorted((a, b) => a.startTime - b.startTime);

const monthDay = (time: number) => dayjs(time).format('MM-DD');

/** What keeps workers from the days that the query wants them for. */
function isFree(own: Booking[], { startTime, endTime, timeLength }: ApiCall['body']): boolean {
  const from = startTime ? dayjs(startTime).valueOf() : dayAt(0, '00:00');
  const until = endTime ? dayjs(endTime).valueOf() : from;
  const last = Math.max(until, from + Number(timeLength ?? 0) * DAY);
  return last === from || own.every((one) => one.endTime <= from || one.startTime >= last);
}

/** The workers with their twelve months from the given one on. */
function listYears(call: ApiCall) {
  const { db, body } = call;
  const first = dayjs(`${body.year}-${body.month}-1`);
  const start = first.valueOf();
  const end = first.add(1, 'year').subtract(1, 'day').valueOf();
  const byWorker = new Map<string, Booking[]>();
  for (const booking of bookings(db)) {
    byWorker.set(booking.auntId, [...(byWorker.get(booking.auntId) ?? []), booking]);
  }
  const own = ({ id }: Worker) => byWorker.get(String(id)) ?? [];
  const { sex, chineseZodiac, ...query } = body;
  const found = matching(aunts(db), auntFilters, {
    ...call,
    body: {
      ...query,
      chineseZodiacList: chineseZodiac && [chineseZodiac],
      // Here women are 0, in the résumés 2.
      sex: sex === 0 ? 2 : sex,
    },
  });
  const rows = found
    .filter((worker) => isFree(own(worker), body))
    .map((worker) => ({
      worker,
      addTime: worker.addTime,
      'skills.salary': Number(worker.skills.minExpectSalary ?? 0),
    }));
  const page = pageOf(rows, body);
  return {
    ...page,
    dataList: page.dataList.map(({ worker }) => ({
      auntId: worker.id,
      auntName: worker.identity.name,
      itemList: own(worker)
        .filter(({ startTime, endTime }) => startTime <= end && endTime >= start)
        .map(({ startTime, endTime }) => ({
          startTime: monthDay(Math.max(startTime, start)),
          endTime: monthDay(Math.min(endTime, end)),
        })),
    })),
  };
}

const productNameOf = (id: unknown) =>
  serviceProducts.find((product) => product.id === String(id))?.name ?? '';

export const auntSchedule: Handlers = {
  '/b/auntworkschedule/statistics': listYears,
  /** The coming year of a worker, whatever month of it the query names. */
  '/b/auntworkschedule/list': listing(bookings, { auntId: 'auntId' }, { pageSize: 1000 }),
  '/b/auntworkschedule/query': reading(others, '该档期不存在或已被删除'),
  '/b/auntworkschedule/add': adding(others, ({ body, user }) => ({
    auntId: String(body.auntId),
    source: 2,
    productName: productNameOf(body.productId),
    addUserName: user.name,
  })),
  '/b/auntworkschedule/update': (call) => {
    const booking = findRow(others(call.db), call.body.id);
    const { productId } = call.body;
    Object.assign(booking, call.body, {
      id: booking.id,
      ...(productId && { productName: productNameOf(productId) }),
    });
    return null;
  },
  '/b/auntworkschedule/delete': deleting(others),
};
