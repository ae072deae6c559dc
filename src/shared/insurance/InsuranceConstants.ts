import { dayjs } from '../../services/values/dates';

type Unit = 'year' | 'month' | 'day';
const periods: Record<number, [number, Unit] | undefined> = {
  1: [1, 'year'],
  2: [1, 'month'],
  3: [1, 'day'],
  5: [1, 'day'],
  50: [26, 'day'],
  51: [42, 'day'],
  52: [7, 'day'],
};
const unitDict: Record<number, string | undefined> = {
  1: '年',
  2: '月',
  5: '天',
  50: '26天',
  51: '42天',
  52: '7天',
};

export const InsuranceConstants = {
  /** What a list of policies holds: all, those that end soon, those that have ended. */
  page: { insurance_type_all: 1, insurance_type_expire: 2, insurance_type_invalid: 3 },
  status: {
    insurance_status_wait_pay: 0,
    insurance_status_wait_out: 0,
    insurance_status_out: 1,
    insurance_status_out_wait: 2,
    insurance_status_refund: 1,
    insurance_status_out_insurance: 4,
    insurance_status_out_insurance_finish: 3,
  },
  /** For how long a price insures, by the insurer's unit. */
  unitDict,

  getUnitStr(unitId?: number | null): string | undefined {
    const word = unitDict[Number(unitId)];
    return word && (/^\d/.test(word) ? word : `1 ${word}`);
  },

  /** From the start, as "YYYY-MM-DD HH" or a time, to the same day of the end. */
  getTimeRangeStr(unitId: number | null | undefined, start: string | number): string {
    // The library reads no hour that stands alone.
    const from = dayjs(typeof start === 'string' ? start.replace(/ (\d+)$/, ' $1:00') : start);
    const [count, unit] = periods[Number(unitId)] ?? [0, 'day' as const];
    return [from, from.add(count, unit)].map((day) => day.format('YYYY年MM月DD日')).join(' - ');
  },
};
