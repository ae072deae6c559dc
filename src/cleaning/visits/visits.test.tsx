/*
 * Runs whole screens against a simulated backend and phone, and checks the requests sent, the
 * toasts and the texts on screen. Each test opens a screen, taps by visible text and lets
 * simulated time pass with after. Many change backend.state or backend.answers halfway, and the
 * moment matters: what was loaded before the change is what the user has seen, and what is asked
 * after it meets the new behaviour.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { ApiFailure } from '../../../simulator/backend/handlers';
import {
  after,
  openScreen,
  shown,
  tap,
  tapQuickly,
  toasts,
} from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { navigationRef } from '../../services/navigation/navigationRef';

const LIST = '/b/cleanserviceorder/queryPageList';
const COUNT = '/b/cleanserviceorder/countStatistics';
const ONE = '/b/cleanserviceorder/query';
const MOVE = '/b/cleanserviceorder/updateServiceTime';
const CODE = '/b/wechatminiwxa/queryMicroStoreQrcode';

const sortInfos = [{ field: 'serviceTime', sort: 'desc' }];

test('work orders and their counts follow the filters, and the days follow the date', async () => {
  // Months count from 0, so this is 20 May, ten minutes before midnight.
  jest.setSystemTime(new Date(2026, 4, 20, 23, 50));
  const backend = await openScreen('CleaningHome');
  expect(backend.bodiesTo(LIST)).toEqual([{ pageNum: 0, pageSize: 20, sortInfos }]);
  await tap('今天');
  await tap(screen.getAllByText('待派单')[0]!);
  await tap('未设置提成');
  const day = (text: string) => ({
    minServiceTime: `${text} 00:00:00`,
    maxServiceTime: `${text} 23:59:59`,
    state: 0,
  });
  const unpaid = { pageNum: 0, pageSize: 20, sortInfos, commissionFlag: 1 };
  expect(backend.bodiesTo(LIST).at(-1)).toEqual({ ...unpaid, ...day('2026-05-20') });
  // One for the opening, one for the day and one for the state; the unpaid switch asks for no new
  // counts.
  expect(backend.bodiesTo(COUNT)).toHaveLength(3);

  // 600,000 ms are the ten minutes to midnight, spent on another screen. On the way back the same
  // choice of 今天 must ask for 21 May.
  await after(600_000, () => navigationRef.navigate('EmptyPageHint'));
  await after(500, () => navigationRef.goBack());
  expect(backend.bodiesTo(LIST).at(-1)).toEqual({ ...unpaid, ...day('2026-05-21') });
});

test('a visit is finished once, then the client is invited to review it', async () => {
  const updateOrder = jest.fn();
  const backend = await openScreen('WorkOrderDetail', { serverOrderId: 610002, updateOrder });
  expect(screen.getAllByText('服务人员')).toHaveLength(2);
  await tap('更多操作');
  // Two quick taps must lead to a single request, since a visit is finished once.
  await tapQuickly('完成服务', '完成服务');
  expect(backend.bodiesTo('/b/cleanserviceorder/finish')).toEqual([{ id: 610002 }]);
  expect(toasts()).toEqual(['设置成功']);
  expect(screen.queryByLabelText('更多操作')).toBeNull();

  await tap('邀请评价');
  await tap('保存图片');
  expect(phone.callsOf('util.saveImageToAlbum')).toHaveLength(1);
  expect(backend.bodiesTo(CODE)).toHaveLength(1);
  // The opener is not told while the screen is still open, only once on leaving it.
  expect(updateOrder).not.toHaveBeenCalled();
  await after(500, () => navigationRef.goBack());
  expect(updateOrder).toHaveBeenCalledTimes(1);
});

test('a visit that is finished after its screen was left changes in the list as well', async () => {
  const backend = await openScreen('CleaningHome');
  // The button 重派 serves as the measure: a finished visit no longer has it, so their number must
  // fall by one.
  const unfinished = screen.getAllByText('重派').length;
  await tap(screen.getAllByText('日常保洁')[0]!);
  expect(shown().name).toBe('WorkOrderDetail');
  await tap('更多操作');
  // Slowed before the tap, so that the answer arrives only after the screen has been left.
  backend.state = 'slow';
  await tap('完成服务');
  await after(500, () => navigationRef.goBack());
  expect(screen.getAllByText('重派')).toHaveLength(unfinished);
  backend.state = 'ok';
  await after(5000);
  expect(screen.getAllByText('重派')).toHaveLength(unfinished - 1);
});

test('a dispatched visit is no longer waiting in the list', async () => {
  const backend = await openScreen('CleaningHome');
  async function dispatchFirst() {
    // A text is matched as a whole, so neither 待派单 nor 重派 is counted here.
    const waiting = screen.getAllByText('派单').length;
    await tap(screen.getAllByText('派单')[0]!);
    await tap(screen.getAllByRole('checkbox')[0]!);
    await tap('下一步');
    await tap('确定');
    await after(3000);
    expect(shown().name).toBe('Home');
    // The query form gives an empty list where the get form would throw, which matters when the
    // last waiting visit has gone.
    expect(screen.queryAllByText('派单')).toHaveLength(waiting - 1);
  }
  await dispatchFirst();
  // The first match is the box above the cards, as a card may show the same text as its state.
  await tap(screen.getAllByText('待派单')[0]!);
  // Among those who wait it is gone before they are read again.
  backend.answers[LIST] = () => new Promise(() => {});
  // The list request now never settles, so the row can only vanish because the tab removes it
  // itself.
  await dispatchFirst();
});

test('what could not be loaded is asked again with one tap', async () => {
  const backend = await openScreen('CleaningHome', undefined, { state: 'error' });
  backend.state = 'ok';
  await tap('刷新');
  expect(screen.queryByText('0')).toBeNull();

  await openScreen('WorkOrderDetail', { serverOrderId: 610002 }, { backend, state: 'error' });
  backend.state = 'ok';
  await tap('刷新');
  expect(screen.getByText('创建了预约')).toBeTruthy();

  // Only the log fails here, so the rest of the screen loads and the retry concerns that part
  // alone.
  const failing = {
    '/b/actionlog/queryPageList': () => Promise.reject(new ApiFailure('系统繁忙')),
  };
  await openScreen('WorkOrderDetail', { serverOrderId: 610002 }, { backend, answers: failing });
  delete backend.answers['/b/actionlog/queryPageList'];
  await tap('加载失败，点击重试');
  expect(screen.getByText('创建了预约')).toBeTruthy();
});

test('the invitation is not sent before its code has come, nor drawn over another screen', async () => {
  // It is set when the code is asked for, so it can be called only after the tap on 邀请评价.
  let answer: (code: object) => void;
  const answers = {
    [ONE]: () => ({ id: 610002, state: 2 }),
    [CODE]: () => new Promise((resolve) => (answer = resolve)),
  };
  await openScreen('WorkOrderDetail', { serverOrderId: 610002 }, { answers });
  await tap('邀请评价');
  await tap('保存图片');
  expect(phone.callsOf('view.capture')).toEqual([]);
  await after(500, () => navigationRef.navigate('ViewService'));
  // Hidden elements are searched too, so the invitation must be gone and not merely covered by the
  // new screen.
  expect(screen.queryByText('保存图片', { includeHiddenElements: true })).toBeNull();
  await after(500, () => navigationRef.goBack());
  await after(0, () => answer({ imageUrl: 'https://pictures.example/code.png' }));
  await tap('保存图片');
  expect(phone.callsOf('util.saveImageToAlbum')).toHaveLength(1);
});

test("the row of a visit's own reminder opens and changes that text", async () => {
  const backend = await openScreen('WorkOrderDetail', { serverOrderId: 610001 });
  await tap('服务提醒：客户要求带鞋套和新抹布');
  const field = screen.getByDisplayValue('客户要求带鞋套和新抹布');
  await after(0, () => fireEvent.changeText(field, '带手套'));
  await tap('确定');
  await after(2000);
  expect(backend.bodiesTo('/b/cleanserviceorder/updateNotes')).toEqual([
    { id: 610001, notes: '带手套' },
  ]);
  expect(screen.getByText('服务提醒：带手套')).toBeTruthy();
});

test('the code of an invitation waits for the app of the company', async () => {
  const backend = await openScreen(
    'WorkOrderDetail',
    { serverOrderId: 610002 },
    {
      answers: {
        '/b/wechatconf/queryCustomerWechatConf': () =>
          new Promise((resolve) => setTimeout(resolve, 3000, { appId: 'wxOwn' })),
      },
    },
  );
  // The settings come after 3000 ms. A single request with wxOwn shows that none went out earlier
  // without it.
  await after(4000);
  expect(backend.bodiesTo(CODE)).toEqual([
    expect.objectContaining({ wechatMini: expect.objectContaining({ appId: 'wxOwn' }) }),
  ]);
});

test('a visit that a colleague has just closed is not finished, and shows that it is closed', async () => {
  const backend = await openScreen('WorkOrderDetail', { serverOrderId: 610002 });
  await tap('更多操作');
  // Replaced after the screen has loaded, so the user still sees the open visit while the check
  // before finishing reads state 3.
  backend.answers[ONE] = () => ({ id: 610002, state: 3 });
  await tap('完成服务');
  expect(backend.bodiesTo('/b/cleanserviceorder/finish')).toEqual([]);
  // The state is the first fact compared, so it leads the message. Others may follow, because the
  // new answer also lacks the time and the workers.
  expect(toasts()).toEqual([expect.stringMatching(/^派工单已有变化：已取消/)]);
  expect(screen.getByText('已取消')).toBeTruthy();
  expect(screen.queryByLabelText('更多操作')).toBeNull();
});

// The columns are the end of the test's name, how many visits the worker has, the new time and the
// answers given to the question. An empty list means that no question may come.
test.each([
  ['has another visit', 2, '14:30', ['取消', '修改']],
  ['has had another visit', 2, '18:00', []],
  ['has only this one', 1, '10:00', []],
  ['can not be looked up', 0, '14:30', []],
])('a visit is moved to a time at which its worker %s', async (_, visits, time, asked) => {
  jest.setSystemTime(new Date(2026, 11, 25, 9));
  const serviceTime = new Date(2026, 11, 27, 9, 30).getTime();
  // The visits run from 09:30 to 12:30 and from 14:30 to 17:30. The first is the one being moved
  // and does not count. A move to 14:30 is 0 hours from the second, less than its 3 hours, so it
  // clashes; 18:00 is 3.5 hours away and does not.
  const busy = [0, 5].map((hours) => ({
    startTime: serviceTime + hours * 3600_000,
    endTime: serviceTime + (hours + 3) * 3600_000,
  }));
  const worker = { id: 11, assignRecordList: busy.slice(0, visits) };
  const backend = await openScreen(
    'WorkOrderDetail',
    { serverOrderId: 7 },
    {
      answers: {
        [ONE]: () => ({
          ...{ id: 7, state: 1, serviceTime },
          auntAssignRecordList: [{ auntId: 11, auntName: '王芳' }],
        }),
        [MOVE]: () => null,
        '/b/cleanserviceorder/aunt/list'() {
          // A failed lookup must neither ask nor block: the visit is moved all the same.
          if (!visits) throw new ApiFailure('系统繁忙');
          return { dataList: [worker] };
        },
      },
    },
  );
  phone.answers['extra.showChoosePicker'] = { value: `2026-12-27 ${time}` };
  // The first round declines and the second agrees. Nothing may have been sent when either
  // question appears, so one request remains in the end.
  for (const answer of asked) {
    await tap('修改时间');
    screen.getByText('王芳在新的服务时间没有空，仍要修改吗？');
    expect(backend.bodiesTo(MOVE)).toEqual([]);
    await tap(answer);
  }
  if (!asked.length) await tap('修改时间');
  expect(backend.bodiesTo(MOVE)).toHaveLength(1);
  expect(toasts()).toEqual(['修改成功']);
});
