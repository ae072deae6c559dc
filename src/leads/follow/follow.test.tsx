/*
 * Checks the follow-up times at the turn of a year, then runs the follow-up screen for a lapsed
 * lead through refusal, failure and success. The second test switches the simulated backend
 * between taps and compares what was sent.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { after, openScreen, routes, tap, toasts, type } from '../../../simulator/phone/openScreen';
import { dayjs } from '../../services/values/dates';
import { timeColumns, timeOf } from './followTimes';
import { tenOn } from '../../services/values/tenOn';

const CREATE = '/b/clue/createFollow';
const clueDetail = { id: 20001, customerName: '李女士', customerPhone: '13800000000' };

test('times reach into the next year', () => {
  jest.setSystemTime(new Date(2026, 11, 31, 23, 59));
  expect(tenOn(1)).toBe('2027-01-01 10:00:00');
  const now = dayjs(new Date(2026, 11, 20, 15, 30));
  const days = timeColumns(now).map((day) => Object.keys(day)[0]!);
  // Three months after 20 December is 20 March, and that end day is left out, so the last label is
  // 19 March.
  expect([days[0], days.at(-1)]).toEqual(['12月20日 周日', '03月19日 周五']);
  // The label carries no year; 2027 comes from finding it among the days counted from now.
  expect(timeOf(['01月05日 周二', '09', '30'], now)).toBe('2027-01-05 09:30:00');
});

test('a lead lapses with a reason, which goes along with any other state too', async () => {
  const callback = jest.fn();
  const backend = await openScreen('AddFollowRecord', { clueDetail, callback });
  screen.getByDisplayValue('李女士(13800000000)');
  await tap('保存');
  expect(toasts()).toEqual(['请填写失效原因的备注']);
  await tap('联系不到客户');
  await tap('跟进中');
  expect(screen.queryByText('失效原因')).toBeNull();
  await type('请填写跟进备注(必填)', '下周再打');

  backend.state = 'error';
  await tap('保存');
  expect(callback).not.toHaveBeenCalled();
  backend.state = 'ok';
  await after(2000, () => {
    fireEvent.press(screen.getByText('保存'));
    fireEvent.press(screen.getByText('保存'));
  });
  const body = {
    clueId: 20001,
    clueState: '3',
    invalidReason: '联系不到客户',
    content: '下周再打',
  };
  // Two bodies for three taps: one from the failed save, one from the two quick presses.
  expect(backend.bodiesTo(CREATE)).toEqual([body, body]);
  expect([callback.mock.calls, routes()]).toEqual([[[true]], ['EmptyPageHint']]);
});
