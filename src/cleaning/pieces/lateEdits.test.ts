import { dayjs } from '../../services/values/dates';
import { mayStillEdit } from './lateEdits';

afterEach(() => jest.useRealTimers());

test.each([
  [new Date(2026, 0, 31, 9), new Date(2026, 1, 10, 23, 59, 58), true],
  [new Date(2026, 0, 31, 9), new Date(2026, 1, 10, 23, 59, 59), false],
  [new Date(2026, 11, 1), new Date(2027, 0, 10, 12), true],
  [new Date(2026, 11, 1), new Date(2027, 0, 11), false],
])('business of %s may be changed at %s: %s', (then, now, may) => {
  jest.useFakeTimers({ now });
  const text = dayjs(then).format('YYYY-MM-DD HH:mm:ss');
  expect([then.getTime(), text].map(mayStillEdit)).toEqual([may, may]);
});
