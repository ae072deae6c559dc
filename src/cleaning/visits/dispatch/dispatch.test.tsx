/*
 * Drives the dispatch screens as a user would, on a simulated phone with a simulated back end, and
 * checks the requests, messages and routes that result. A test sets `answers` by path and may
 * change them midway, which plays a colleague's edit or a failure. The `bodiesTo` lists hold each
 * request to a path in order, so they also prove what was not sent. The later tests turn on one
 * rule: a visit that has changed since the user saw it is not overwritten at the first press.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { ApiFailure } from '../../../../simulator/backend/handlers';
import { pressBack } from '../../../../simulator/phone/BackHandler';
import {
  after,
  openScreen,
  routes,
  shown,
  tap,
  tapQuickly,
  toasts,
  type,
} from '../../../../simulator/phone/openScreen';

const CANDIDATES = '/b/cleanserviceorder/aunt/list';
const ASSIGN = '/b/cleanserviceorder/assignAunt';
const UPDATE = '/b/cleanserviceorder/updateCommission';
const READ = '/b/cleanserviceorder/query';

/**
 * The ids are 11, 12 and 13, in the order of the rows.
 */
const workers = ['王芳', '李梅', '张兰'].map((name, index) => ({ id: 11 + index, name }));
/**
 * Both texts are filled and differ, so a test can tell that `notes` wins over `serviceRemark`.
 */
const work = {
  id: 610001,
  state: 0,
  serviceTime: 1800000000000,
  notes: '带鞋套',
  serviceRemark: '南门进',
  auntAssignRecordList: [],
};

test('workers are found by the chosen filters, the newest of them', async () => {
  const backend = await openScreen('AuntSelect', {
    type: 'dispatchOrder',
    serviceTime: '1800000000000',
    aboutProductId: 1107,
    aboutProductname: '日常保洁',
  });
  // The filter bears the name of the product from the params, so this opens the jobs.
  await tap('日常保洁');
  await after(500, pressBack);
  expect(shown().name).toBe('AuntSelect');
  await tap('日常保洁');
  await tap('全部类型');
  await tap('显示空闲人员');
  await tap('显示全部人员');
  // The free workers and the product's name are set from the start. The shop and the search text
  // are undefined, which toEqual treats as absent.
  const first = {
    assignDate: '1800000000000',
    assignFlag: 0,
    jobIntensionsList: ['日常保洁'],
    pageNum: 0,
  };
  // Without a single job the labels of the whole filter are sent, its first entry included.
  const all = ['全部类型', '钟点工', '日常保洁', '做饭阿姨'];
  // Showing everybody sends no assignFlag at all, rather than another value.
  const { assignFlag: _, ...anybody } = { ...first, jobIntensionsList: all };
  // Three requests and no more: opening a filter, or closing it with the back key, asks for
  // nothing.
  expect(backend.bodiesTo(CANDIDATES)).toEqual([
    first,
    { ...first, jobIntensionsList: all },
    anybody,
  ]);
});

test('the list does not begin anew when the kinds of work come late', async () => {
  const kinds = { dataList: [{ id: 1107, name: '日常保洁' }] };
  // Comes a second late, long after the first page of workers was asked for.
  const late = () => new Promise((resolve) => setTimeout(() => resolve(kinds), 1000));
  const answers = { '/b/product/queryDictionary': late };
  const backend = await openScreen('AuntSelect', { type: 'dispatchOrder' }, { answers });
  await after(1000);
  await tap('全部类型');
  expect(screen.getByText('日常保洁')).toBeTruthy();
  // The labels are filled in while fetching and are not part of the query, so their arrival does
  // not change it.
  expect(backend.bodiesTo(CANDIDATES)).toHaveLength(1);
});

test('a dispatch with leader and commissions goes out once, and leads back past the choice', async () => {
  const updateOrder = jest.fn();
  const backend = await openScreen(
    'AuntSelect',
    { type: 'dispatchOrder', serverOrderId: 610001, updateOrder },
    { answers: { [CANDIDATES]: () => ({ dataList: workers }), [READ]: () => work } },
  );
  // Takes the row's position: 0 is 王芳, 1 is 李梅, 2 is 张兰.
  const lead = (row: number) => tap(screen.getAllByText('设为队长')[row]!);
  await tap('下一步');
  await tap('王芳');
  await lead(0);
  expect(toasts()).toEqual(['请选择服务人员', '至少选中两个人时才能设置队长']);
  // 李梅 was not chosen yet; making her the leader adds her as well.
  await lead(1);
  // Alone again, the other one leads nobody.
  await tap('李梅');
  // Adds 张兰 as the leader, which leaves 11 with flag 0 and 13 with flag 1.
  await lead(2);
  // Two quick presses must open one screen, and the choice of workers is no longer among the
  // routes.
  await tapQuickly('下一步', '下一步');
  expect(routes()).toEqual(['EmptyPageHint', 'SetupCommission']);

  await type('王芳的提成', '五十');
  await tap('确定');
  expect(toasts().at(-1)).toBe('王芳的提成金额不正确，请重新输入');
  // In floating point 0.29 * 100 is a little less than 29, so cutting off the decimals would send
  // 28.
  await type('王芳的提成', '0.29');
  await tap('确定');
  expect(toasts().at(-1)).toBe('请选择付款账户');
  await tap('请选择账户');
  await tap('微信');
  fireEvent.changeText(screen.getByDisplayValue('带鞋套'), '带鞋套和抹布');
  // The first try is refused by the back end; the caller must not hear of it, and the input has to
  // survive for the second.
  backend.answers[ASSIGN] = () => {
    throw new ApiFailure('系统繁忙');
  };
  await tap('确定');
  expect(updateOrder).not.toHaveBeenCalled();
  backend.answers[ASSIGN] = () => null;
  // A double press, and one more after the success, add a single request. With the failed try that
  // makes the two bodies expected below.
  await tapQuickly('确定', '确定');
  await tap('确定');
  const dispatch = {
    orderId: 610001,
    auntList: [
      { auntId: 11, auntCommission: 29, leaderFlag: 0 },
      { auntId: 13, auntCommission: 0, leaderFlag: 1 },
    ],
    notes: '带鞋套和抹布',
    commissionPayType: 2,
  };
  expect(backend.bodiesTo(ASSIGN)).toEqual([dispatch, dispatch]);
  expect(updateOrder).toHaveBeenCalledTimes(1);
  expect(toasts().at(-1)).toBe('设置成功');
  // The screen stays for the form's pause of 2000 ms and then goes back.
  await after(2000);
  expect(routes()).toEqual(['EmptyPageHint']);
});

test('commissions of a work order that was not read are never overwritten', async () => {
  const backend = await openScreen(
    'SetupCommission',
    { type: 'setupCommission', serverOrderId: 610001 },
    { state: 'error' },
  );
  // While the order is unread the form is not drawn, so there is nothing to press that could send
  // empty amounts.
  expect(screen.queryByText('确定')).toBeNull();
  expect(toasts()).toEqual(['系统繁忙，请稍后再试']);
  backend.state = 'ok';
  backend.answers[UPDATE] = () => null;
  // 李梅 carries historyFlag 1 and so is neither shown nor sent.
  backend.answers[READ] = () => ({
    ...work,
    state: 1,
    commissionPayType: 1,
    auntAssignRecordList: [
      { auntId: 11, auntName: '王芳', auntCommission: 12345, leaderFlag: 1 },
      { auntId: 12, auntName: '李梅', auntCommission: 500, historyFlag: 1 },
      { auntId: 13, auntName: '张兰', auntCommission: 0 },
    ],
  });
  await tap('刷新');
  expect(screen.getByDisplayValue('123.45')).toBeTruthy();
  // A 0 would join what is typed beside it.
  expect(screen.getByLabelText('张兰的提成').props.value).toBe('');
  await tap('确定');
  // An untouched amount survives the way to the input and back: 12345 fen, 123.45 yuan, 12345 fen.
  expect(backend.bodiesTo(UPDATE)).toEqual([
    {
      id: 610001,
      auntList: [
        { auntId: 11, auntCommission: 12345 },
        { auntId: 13, auntCommission: 0 },
      ],
      notes: '带鞋套',
      commissionPayType: 1,
    },
  ]);
});

test('an appointment that is not yet made takes the typed commissions back', async () => {
  const updateOrder = jest.fn();
  await openScreen('SetupCommission', {
    type: 'CreateAppointment',
    auntList: [{ id: 11, name: '王芳' }],
    updateOrder,
  });
  await type('王芳的提成', '80.5');
  await tap('确定');
  // The amount comes back as the typed text in yuan; the conversion to fen belongs to the storing
  // types.
  expect(updateOrder).toHaveBeenCalledWith([{ id: 11, name: '王芳', auntCommission: '80.5' }]);
  expect(shown().name).toBe('EmptyPageHint');
});

test('workers whom a colleague has sent meanwhile are replaced only by who knows of them', async () => {
  const sent = [{ auntId: 20, auntName: '刘秀英', auntCommission: 5000 }];
  const backend = await openScreen(
    'WorkOrderDetail',
    { serverOrderId: 610001 },
    { answers: { [CANDIDATES]: () => ({ dataList: workers }), [READ]: () => work } },
  );
  await tap('派单');
  // From here on the visit has a worker whom the user, having opened the choice before, does not
  // know of.
  backend.answers[READ] = () => ({ ...work, state: 1, auntAssignRecordList: sent });
  backend.answers[ASSIGN] = () => null;
  await tap('王芳');
  await tap('下一步');
  await tap('确定');
  expect(backend.bodiesTo(ASSIGN)).toEqual([]);
  // 5000 fen are told as 50 yuan. The message counts as telling him, so the next press may replace
  // her.
  expect(toasts()).toEqual(['派工单已有变化：未完成，刘秀英（提成50元）']);
  await tap('确定');
  expect(backend.bodiesTo(ASSIGN)).toHaveLength(1);
});

test('a commission that was typed for a worker goes with her when a colleague replaces her', async () => {
  const visit = (auntId: number, auntName: string) => ({
    ...work,
    state: 1,
    commissionPayType: 1,
    auntAssignRecordList: [{ auntId, auntName, auntCommission: 5000 }],
  });
  const backend = await openScreen(
    'SetupCommission',
    { type: 'updateCommission', serverOrderId: 610001 },
    { answers: { [READ]: () => visit(11, '王芳'), [UPDATE]: () => null } },
  );
  // Typed for 11, who is gone from the order by the time it is sent.
  await type('王芳的提成', '80');
  backend.answers[READ] = () => visit(12, '李梅');
  await tap('确定');
  expect(backend.bodiesTo(UPDATE)).toEqual([]);
  await tap('确定');
  // The 80 yuan are not passed on to 12: amounts are held by worker id, so she keeps her 5000 fen.
  expect(backend.bodiesTo(UPDATE)).toEqual([
    expect.objectContaining({ auntList: [{ auntId: 12, auntCommission: 5000 }] }),
  ]);
});

test('a commission that a colleague has set behind a typed one is told before it is replaced', async () => {
  const visit = (auntCommission: number) => ({
    ...work,
    state: 1,
    commissionPayType: 1,
    auntAssignRecordList: [{ auntId: 11, auntName: '王芳', auntCommission }],
  });
  const backend = await openScreen(
    'SetupCommission',
    { type: 'updateCommission', serverOrderId: 610001 },
    { answers: { [READ]: () => visit(5000), [UPDATE]: () => null } },
  );
  // Typing pins the visit with its 50 yuan as the one the user has seen.
  await type('王芳的提成', '80');
  backend.answers[READ] = () => visit(9900);
  // Leaves the form and returns between typing and sending; the pinned visit has to outlast that.
  await tap('付款账户');
  await tap('返回');
  await tap('确定');
  expect(backend.bodiesTo(UPDATE)).toEqual([]);
  // It names the colleague's 99 yuan, not the 80 typed here.
  expect(toasts()).toEqual(['派工单已有变化：王芳（提成99元）']);
  await tap('确定');
  expect(backend.bodiesTo(UPDATE)).toHaveLength(1);
});

test('who stays on a visit keeps her commission and the lead, also after a lost answer', async () => {
  const sent = [
    { auntId: 11, auntName: '王芳', auntCommission: 8000, leaderFlag: 1 },
    { auntId: 13, auntName: '张兰', auntCommission: 6000, leaderFlag: 0 },
  ];
  const visit = { ...work, state: 1, commissionPayType: 2, auntAssignRecordList: sent };
  // No auntList is passed, so the choice starts empty although the visit has two workers.
  const backend = await openScreen(
    'AuntSelect',
    { type: 'dispatchOrderAgain', serverOrderId: 610001, serviceOrderInfo: visit },
    { answers: { [CANDIDATES]: () => ({ dataList: workers }), [READ]: () => visit } },
  );
  await tap('李梅');
  // Picked second and never made the leader by hand; she leads because she led before.
  await tap('王芳');
  await tap('下一步');
  // 王芳 keeps her 8000 fen without typing, 李梅 is new and gets 0, and 张兰 was not picked again.
  const auntList = [
    { auntId: 12, auntCommission: 0, leaderFlag: 0 },
    { auntId: 11, auntCommission: 8000, leaderFlag: 1 },
  ];
  backend.answers[ASSIGN] = () => null;
  backend.state = 'lost';
  await tap('确定');
  const names = { 11: '王芳', 12: '李梅' } as Record<number, string>;
  // The dispatch was carried out although its answer got lost, so the order now reads as the user
  // left it.
  backend.answers[READ] = () => ({
    ...visit,
    auntAssignRecordList: auntList.map((line) => ({ ...line, auntName: names[line.auntId] })),
  });
  backend.state = 'ok';
  await tap('确定');
  const dispatch = expect.objectContaining({ auntList });
  // One press is enough the second time: the changed visit matches his own last try and is not
  // reported as a colleague's.
  expect(backend.bodiesTo(ASSIGN)).toEqual([dispatch, dispatch]);
});
