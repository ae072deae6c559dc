import { fireEvent, screen } from '@testing-library/react-native';
import { after, openScreen, shown, tap, turnApp, type } from '../../../simulator/phone/openScreen';
import { blockOf, daysFrom, timeWithDay, twoHoursIn } from './scheduleDays';

const SCHEDULE = '/b/cleanserviceorder/auntCleanServiceScheduleStatistics';
const at = (day: number, hour: number, minute = 0) =>
  new Date(2026, 11, day, hour, minute).getTime();

test.each([
  [at(24, 9), at(24, 11), { left: 75, width: 50 }],
  [at(24, 4, 30), at(24, 7), { left: -37.5, width: 62.5 }],
  [at(24, 20), at(24, 22), { left: 350, width: 50 }],
  [at(24, 9), null, { left: 75, width: 25 }],
  [null, at(24, 11), { left: 100, width: 25 }],
])('a visit from %s to %s lies along the hours', (startTime, endTime, block) => {
  const [day] = daysFrom('2026-12-24');
  expect(blockOf({ id: 1, startTime, endTime }, day!, twoHoursIn(433))).toEqual(block);
});

test('days are named as seen from today, and a time never loses its hour', () => {
  jest.setSystemTime(at(24, 23));
  const days = daysFrom('2026-12-24');
  expect(days.slice(0, 4).map(({ text }) => text)).toEqual([
    '今天(四)',
    '明天(五)',
    '后天(六)',
    '12-27(日)',
  ]);
  expect(days).toHaveLength(14);
  expect(days[13]!.timeDetail).toBe('01月06日 星期三');
  expect([at(22, 8), at(24, 8), at(27, 8)].map(timeWithDay)).toEqual([
    '前天 08:00',
    '今天 08:00',
    '2026-12-27 08:00',
  ]);
});

test('the schedule follows search, kinds of work and day, which stays until its date has gone by', async () => {
  jest.setSystemTime(at(24, 10));
  const backend = await openScreen('CleaningHome');
  await tap('排班表');
  await type('请输入家政员手机号姓名', '张');
  await after(0, () =>
    fireEvent(screen.getByPlaceholderText('请输入家政员手机号姓名'), 'submitEditing'),
  );
  await tap('筛选');
  await tap('日常保洁');
  await tap('取消');
  await tap('筛选');
  await tap('确定');
  await tap('明天(五)');
  const comeBack = (day: number) => {
    jest.setSystemTime(at(day, 8));
    return turnApp('active');
  };
  await comeBack(25);
  expect(screen.getByRole('tab', { name: '今天(五)' })).toBeSelected();
  await comeBack(26);
  const bounds = (day: number) => ({
    startTime: at(day, 0),
    endTime: at(day + 1, 0) - 1000,
    pageNum: 0,
  });
  const found = { phoneAndName: '张', jobIntensionsList: ['1107'] };
  expect(backend.bodiesTo(SCHEDULE)).toEqual([
    { jobIntensionsList: [], ...bounds(24) },
    { phoneAndName: '张', jobIntensionsList: [], ...bounds(24) },
    { ...found, ...bounds(24) },
    { ...found, ...bounds(25) },
    { ...found, ...bounds(26) },
  ]);
});

test('workers of one day do not stand under another while that one is awaited', async () => {
  const backend = await openScreen('CleaningHome');
  await tap('排班表');
  expect(screen.getByText('杨春梅')).toBeTruthy();
  backend.state = 'slow';
  await tap(/^明天/);
  expect(screen.queryByText('杨春梅')).toBeNull();
});

test("a worker's day leads to each of its visits", async () => {
  jest.setSystemTime(at(24, 10));
  const visit = {
    id: 610001,
    startTime: at(24, 9),
    endTime: at(24, 12),
    customerName: '李女士',
    productName: '日常保洁',
    address: '文三路398号A',
  };
  const earlier = { id: 610002, startTime: at(24, 8), endTime: at(24, 11), customerName: '叶女士' };
  await openScreen('CleaningHome', undefined, {
    answers: {
      [SCHEDULE]: () => ({
        dataList: [{ auntName: '王芳', itemList: [visit, earlier] }, { auntName: '李梅' }],
      }),
    },
  });
  await tap('排班表');
  const clients = screen.getAllByText(/女士$/).map(({ props }) => props.children);
  expect(clients).toEqual(['叶女士', '李女士']);
  await tap('李梅');
  expect(screen.getByText('暂无订单，快去新增吧')).toBeTruthy();
  await tap('关闭');
  await tap('王芳');
  expect(screen.getByText('王芳 (12月24日 星期四) 工作安排：')).toBeTruthy();
  expect(screen.getByText('文三路398号A')).toBeTruthy();
  await tap('今天 12:00');
  expect(shown()).toMatchObject({ name: 'WorkOrderDetail', params: { serverOrderId: 610001 } });
});
