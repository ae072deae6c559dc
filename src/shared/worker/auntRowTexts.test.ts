/*
 * Pins the exact wording of a worker row's last line and of its facts line. The table runs
 * `sortLine` through all three orders with the clock stopped, so that each relative text has one
 * right answer; the last test turns to `factsLine`.
 */
import { AuntCellSortTypeEnum, type AuntRecord } from './records';
import { factsLine, sortLine } from './auntRowTexts';

/**
 * Months count from 0 here, so 4 is May: noon on 20 May 2026, local time. `at` takes the usual 1
 * to 12.
 */
const NOW = new Date(2026, 4, 20, 12);

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

const { update, create, distance } = AuntCellSortTypeEnum;
/**
 * A negative count gives a time ahead of the clock: -90 is 13:30, which still reads as just now.
 */
const minutesAgo = (minutes: number) => NOW.getTime() - minutes * 60_000;
const at = (month: number, day: number, hour = 0, minute = 0, year = 2026) =>
  new Date(year, month - 1, day, hour, minute).getTime();

// The limits count: 4 minutes are 240,000 ms, under the 300,000 of "刚刚", while 5 minutes are no
// longer under it. Likewise 1000 m stays in metres.
test.each<[AuntRecord, AuntCellSortTypeEnum, string]>([
  [{}, update, '- 更新'],
  [{ updateTime: minutesAgo(4) }, update, '刚刚更新'],
  [{ updateTime: minutesAgo(-90) }, update, '刚刚更新'],
  [{ updateTime: minutesAgo(5) }, update, '今天 11:55更新'],
  [{ updateTime: at(5, 20) }, update, '今天 00:00更新'],
  [{ updateTime: at(5, 19, 8, 5) }, update, '昨天 08:05更新'],
  [{ updateTime: at(5, 18, 23, 59) }, update, '前天 23:59更新'],
  [{ addTime: at(3, 3, 9) }, create, '03-03录入'],
  [{ addTime: at(1, 1) }, create, '01-01录入'],
  [{ addTime: at(12, 31, 9, 0, 2025) }, create, '2025-12-31录入'],
  [{ updateTime: String(at(3, 3, 9)) as never }, update, '03-03更新'],
  [{ updateTime: '2026-05-19 08:05:00' as never }, update, '昨天 08:05更新'],
  [{}, distance, '距离 --'],
  [{ distance: 0 }, distance, '距离 0 m'],
  [{ distance: '500' as never }, distance, '距离 500.0 m'],
  [{ distance: 500 }, distance, '距离 500.0 m'],
  [{ distance: 1000 }, distance, '距离 1000.0 m'],
  [{ distance: 1500 }, distance, '距离 1.5 km'],
])('%j in order %i reads %s', (aunt, order, text) => {
  expect(sortLine(aunt, order)).toBe(text);
});

test('the facts keep 0 years and leave out what is not known', () => {
  expect(
    factsLine({
      identity: { age: 38 },
      skills: { workingLife: 8 },
      detail: { nativePlace: '安徽' },
    }),
  ).toBe('38 | 8年经验| 安徽人');
  expect(factsLine({ identity: { age: 0 }, skills: { workingLife: 0 } })).toBe('0年经验');
  expect(factsLine({ identity: { age: 45 }, skills: {} })).toBe('45');
});
