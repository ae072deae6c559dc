import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { Platform } from 'react-native';
import type { PayAccount } from '../../cleaning/routes';
import { dayjs } from '../../services/dates';
import { useLatest } from '../../kit/form/useLatest';
import { useNewest } from '../../kit/useNewest';
import { request } from '../../services/request/request';
import type { Id } from '../../services/request/sent';
import { WORKER, type BookkeepingEntry } from '../money/bookkeeping';
import type { WorkerBankCard } from '../api';
import type { Booking } from './bookedYear';

export interface Policy {
  unitId: number;
  effectDate: number;
  expireDate: number;
}

export interface ScheduleEntry extends Booking {
  /** 1 a contract, else a booking from outside. */
  source: number;
  contractId?: Id;
  productName?: string;
  customerName?: string;
  addTime?: number;
  addUserName?: string;
}

export interface MoneyEntry extends BookkeepingEntry {
  addUserName?: string;
}

/** A part of the screen: what it last held, and whether its newest load failed. */
export interface Part<T> {
  value?: T;
  hasFailed: boolean;
  load: () => void;
}

const newestFirst = [{ field: 'addTime', sort: 'desc' }];

const list = async <T>(path: string, query: object): Promise<T[]> =>
  (await request.post<{ dataList?: T[] } | null>(path, { pageSize: 1000, ...query }))?.dataList ??
  [];

function usePart<T>(ask: () => Promise<T>): Part<T> {
  const [part, setPart] = useState<{ value?: T; hasFailed: boolean }>({ hasFailed: false });
  const newest = useNewest();
  const load = useCallback(() => {
    newest(ask()).then(
      (value) => setPart({ value, hasFailed: false }),
      () => setPart(({ value }) => ({ value, hasFailed: true })),
    );
  }, [ask, newest]);
  return { ...part, load };
}

/** The back end reads the month as "01" to "09", but as a number from October on. */
const monthOf = (month: number) => (month < 10 ? `0${month}` : month);

/** What a worker is paid on, insured by and booked for. Everything but the accounts loads at each focus. */
export function useCapital(auntId: Id, auntName?: string) {
  const [accounts, setAccounts] = useState<PayAccount[]>([]);
  useEffect(() => {
    request
      .post<PayAccount[] | null>('/b/companyacctsetting/queryShopList', {})
      .then((answer) => setAccounts(answer ?? []))
      .catch(() => {});
  }, []);

  const card = usePart(
    useCallback(
      async () =>
        (await request.post<Partial<WorkerBankCard> | null>('/b/auntbankcard/queryByAuntId', {
          auntId,
        })) ?? {},
      [auntId],
    ),
  );
  const policies = usePart(
    useCallback(
      () =>
        list<Policy>('/b/insurance/queryOrderPage', {
          insuredName: auntName,
          platform: 'lq',
          systemSource: Platform.OS,
          orderState: 2,
          sortInfos: newestFirst,
        }),
      [auntName],
    ),
  );
  const money = usePart(
    useCallback(
      () =>
        list<MoneyEntry>('/b/shopbookkeep/queryPageList', {
          userId: auntId,
          userType: WORKER,
          sortInfos: newestFirst,
        }),
      [auntId],
    ),
  );
  const schedule = usePart(
    useCallback(() => {
      const today = dayjs();
      return list<ScheduleEntry>('/b/auntworkschedule/list', {
        pageNum: 0,
        auntId,
        year: today.year(),
        month: monthOf(today.month() + 1),
      });
    }, [auntId]),
  );

  const loadAll = useLatest(() => [card, policies, money, schedule].forEach(({ load }) => load()));
  useFocusEffect(loadAll);
  return { accounts, card, policies, money, schedule };
}
