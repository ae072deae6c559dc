import { screen } from '@testing-library/react-native';
import { ApiFailure } from '../../../simulator/backend/handlers';
import type { Backend } from '../../../simulator/backend/server';
import { startPhone } from '../../../simulator/phone/testPhone';
import { openStack, tap, toasts } from '../../home/account/testStack';
import { RouterStackScreen_AuntManage } from '../screens';
import { bookedParts, monthLabels, monthSpan } from './bookedYear';
import { basicRows, jobRows, skillRows } from './changedFields';

let backend: Backend;

const open = (route: string, params: object) =>
  openStack(route, params, RouterStackScreen_AuntManage, []);

beforeEach(() => {
  jest.useFakeTimers();
  backend = startPhone('android', { token: 'sample' });
});
afterEach(() => jest.useRealTimers());

test('only what stands in the comparison is shown, emptied fields too', () => {
  expect(basicRows({ phone: '13800000000' })).toEqual([{ label: '手机号', text: '13800000000' }]);
  expect(basicRows({ detail: { education: '' }, identity: { name: '' } })).toEqual([
    { label: '姓名', text: '-' },
  ]);
  expect(jobRows({ skills: { workingLife: 0 } })).toEqual([{ label: '工作经验', text: '-' }]);
  expect(skillRows({ skills: { cuisine: undefined } })).toEqual([{ label: '掌握菜系', text: '-' }]);
});

test('a decision goes out once with the time of the compared update', async () => {
  const callback = jest.fn();
  await open('AuntChangeContent', { id: 10001, callback });
  await tap('不更新');
  expect(screen.getByText('是否确认不更新？')).toBeTruthy();
  await tap('确定');
  await tap('确认更新');
  await tap('确定');
  const decisions = backend.requestsTo('/b/aunt/dealLqResumeSync').map(({ body }) => body);
  expect(decisions).toEqual([{ id: 10001, seeTime: expect.any(Number), lqResumeSyncState: 2 }]);
  expect(toasts()).toEqual(['已拒绝更新简历']);
  expect(callback).toHaveBeenCalledTimes(1);
});

test('the strip shows the part of a booking that lies in the coming year', () => {
  const now = new Date(2026, 11, 31).getTime();
  const day = (month: number, date: number, year = 2026) => new Date(year, month, date).getTime();
  expect(monthLabels(now).slice(0, 2)).toEqual(['12月', '02月']);
  expect(
    bookedParts(
      [
        { startTime: day(10, 1), endTime: day(11, 11) },
        { startTime: day(2, 1), endTime: day(3, 1) },
        { startTime: day(10, 1, 2027), endTime: day(5, 1, 2028) },
      ],
      now,
    ),
  ).toEqual([
    { left: 0, width: 10 / 365 },
    { left: 335 / 365, width: 30 / 365 },
  ]);
  expect(monthSpan({ startTime: day(2, 10), endTime: day(2, 5, 2027) })).toEqual(['03月']);
});

test('a part that failed to load says so and loads again', async () => {
  backend.answers['/b/insurance/queryOrderPage'] = () => {
    throw new ApiFailure('服务繁忙');
  };
  await open('CapitalContract', { auntId: 10001, auntName: '王桂兰' });
  delete backend.answers['/b/insurance/queryOrderPage'];
  await tap('加载失败，点击重试');
  expect(screen.getAllByText(/^保期: /)).toHaveLength(3);
});
