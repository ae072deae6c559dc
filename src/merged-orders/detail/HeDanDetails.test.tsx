/*
 * Drives the order's screen and its neighbours against a simulated phone and backend, as the
 * publisher and as a visitor. The tests open a screen, act on it by its visible texts, and check
 * toasts, the screen shown or the bodies that the backend received. Answers are swapped midway
 * through `backend.answers`, `backend.state` and `phone.answers`, so the order of steps is part of
 * what is tested.
 */
import { screen } from '@testing-library/react-native';
import { after, openScreen, shown, tap, toasts, type } from '../../../simulator/phone/openScreen';
import { ask } from '../../../simulator/backend/askBackend';
import { orders } from '../../../simulator/backend/collaorder';
import { ApiFailure } from '../../../simulator/backend/handlers';
import { phone } from '../../../simulator/phone/phone';
import { pageTool } from '../../services/publicTool/pageTool';
import { appConfig } from '../../config/appConfig';
import { navigationRef } from '../../services/navigation/navigationRef';

/**
 * Goes through the root navigation and not through a tap, so it can open an order from whatever
 * screen is shown, the order's own included.
 */
const openOrder = (id: number) => pageTool.navigate(navigationRef as never, 'HeDanDetails', { id });

const UPDATE = '/b/collaorder/updateState';
const ORDER = '/b/collaorder/query';

test.each(['android', 'ios'] as const)(
  '%s: its publisher closes an order with a reason, opens it again and deletes it',
  async (os) => {
    const backend = await openScreen('HeDanDetails', { id: 710001 }, { os });
    // The 我 in the title appears for the publisher alone, so this also proves that the signed-in
    // user owns the order.
    expect(screen.getByText('我收到的简历(7)')).toBeTruthy();
    await tap('更多');
    await tap('关闭合单');
    // An iPhone opens the dialog once the menu has gone.
    await after(500);
    await tap('确定关闭');
    expect(toasts()).toEqual(['请选择关闭理由～']);
    await tap('不需要合单了');
    // The first sending fails. The dialog has to stay open with its reason, since the next tap on
    // 确定关闭 sends without choosing again.
    backend.answers[UPDATE] = () => {
      throw new ApiFailure('系统繁忙');
    };
    await tap('确定关闭');
    // Without the override the simulator answers this path by itself again.
    delete backend.answers[UPDATE];
    await tap('确定关闭');
    expect(backend.bodiesTo(UPDATE).at(-1)).toEqual({
      id: 710001,
      orderState: 0,
      closeReason: '不需要合单了',
    });
    expect(screen.queryByText('确定关闭')).toBeNull();

    await tap('分享');
    expect(toasts()).toContain('您已关闭合单，请开启合单后在进行操作');
    await tap('更多');
    // Editing a closed order must not leave this screen.
    await tap('编辑');
    expect(shown().name).toBe('HeDanDetails');
    await tap('开启合单');
    expect(backend.bodiesTo(UPDATE).at(-1)).toEqual({ id: 710001, orderState: 1 });

    await tap('更多');
    await tap('删除合单');
    await tap('确定');
    expect(backend.bodiesTo('/b/collaorder/delete')).toEqual([{ id: 710001 }]);
    expect(shown().name).not.toBe('HeDanDetails');
  },
);

test('a closing whose answer was lost is not taken back by a second tap', async () => {
  const backend = await openScreen('HeDanDetails', { id: 710001 });
  await tap('更多');
  await tap('关闭合单');
  await tap('不需要合单了');
  backend.state = 'lost';
  await tap('确定关闭');
  await after(1500);
  expect(screen.queryByText('确定关闭')).toBeNull();
  await tap('更多');
  // The answer never came, yet the menu offers opening: the screen already counts the order as
  // closed, so the same menu entry can't send a second closing.
  expect(screen.getByText('开启合单')).toBeTruthy();
});

test('an order that is gone is no longer shown, one that could not be read again stays', async () => {
  const backend = await openScreen('HeDanDetails', { id: 710012 });
  // Coming back from the report screen makes the order be read anew; the 2000 ms leave time for
  // its answer or failure.
  const awayAndBack = async () => {
    await tap('举报');
    await after(2000, () => navigationRef.goBack());
  };
  backend.state = 'offline';
  // Elsewhere by now, which is another question.
  phone.answers['geolocation.get'] = { longitude: 120.2, latitude: 30.2 };
  await awayAndBack();
  expect(screen.getByText('推荐阿姨简历')).toBeTruthy();
  backend.state = 'ok';
  // An `ApiFailure` is an answer, unlike being offline, so this time the order has to go from the
  // screen.
  backend.answers[ORDER] = () => {
    throw new ApiFailure('该合单已被删除');
  };
  await awayAndBack();
  expect(screen.queryByText('推荐阿姨简历')).toBeNull();
  expect(screen.getByText('该合单无法查看')).toBeTruthy();
});

test('the distance follows a position that is told late, and each return', async () => {
  const backend = await openScreen('EmptyPageHint');
  const at = (longitude: number) => ({ longitude, latitude: 30.2 });
  // The position takes 5500 ms, which lies within the 5200 + 1000 = 6200 ms waited below. The
  // order is therefore asked for without it first, as 0, and again once it is known.
  phone.answers['geolocation.get'] = () =>
    new Promise((resolve) => setTimeout(resolve, 5500, at(120.1)));
  await after(5200, () => openOrder(710012));
  await after(1000);
  phone.answers['geolocation.get'] = at(120.3);
  await tap('举报');
  await after(500, () => navigationRef.goBack());
  const asked = backend.bodiesTo(ORDER) as { selfLongitude: number }[];
  // The set drops repeats and keeps the order of first appearance, so asking twice for one
  // position would not fail the test.
  expect([...new Set(asked.map(({ selfLongitude }) => selfLongitude))]).toEqual([0, 120.1, 120.3]);
});

test('what its publisher has changed elsewhere meanwhile is not overwritten', async () => {
  const backend = await openScreen('HeDanDetails', { id: 710001 });
  // This is the backend's own row: assigning to it changes what later questions are answered, as a
  // colleague's edit would.
  const [order] = orders(backend.db);
  await tap('更多');
  await tap('编辑');
  await type('请描述雇主对阿姨的要求和工作要求', '会做饭');
  await tap('确认');
  // The colleague alone changes the salary, but both change the requirements. Only the second is a
  // conflict: the first tap after it warns and sends nothing, the next sends 9000 from the
  // colleague with the user's own 会做饭.
  Object.assign(order!, { salaryComment: '9000', jobRequirements: '会开车' });
  await tap('确认');
  expect(toasts()).toEqual(['同事刚刚把工作要求改为“会开车”，请核对后再提交']);
  expect(backend.bodiesTo('/b/collaorder/update')).toEqual([]);
  await tap('确认');
  expect(backend.bodiesTo('/b/collaorder/update')).toMatchObject([
    { salaryComment: '9000', jobRequirements: '会做饭' },
  ]);

  await openScreen('HeDanDetails', { id: 710001 }, { backend });
  await tap('更多');
  await tap('编辑');
  await tap('确认');
  // The order is closed between the two confirmations, so the check has to happen at the last one
  // and not when editing starts.
  order!.orderState = 0;
  await tap('确认');
  expect(toasts().at(-1)).toBe('该合单已关闭，请开启合单后再编辑');
  // An update was sent before the screen was opened again, so the empty list relies on
  // `openScreen` keeping the data but starting the record of bodies anew.
  expect(backend.bodiesTo('/b/collaorder/update')).toEqual([]);
  order!.orderState = 1;

  await openScreen('HeDanDetails', { id: 710001 }, { backend });
  await tap('更多');
  await tap('关闭合单');
  await tap('不需要合单了');
  order!.orderState = 0;
  await tap('确定关闭');
  expect(toasts().at(-1)).toBe('该合单已关闭');
  expect(backend.bodiesTo(UPDATE)).toEqual([]);
  expect(screen.queryByText('确定关闭')).toBeNull();
});

test('an edited order whose answer was lost can be sent again', async () => {
  const backend = await openScreen('HeDanDetails', { id: 710001 });
  await tap('更多');
  await tap('编辑');
  await type('请描述雇主对阿姨的要求和工作要求', '会做饭');
  await tap('确认');
  backend.state = 'lost';
  await tap('确认');
  // The user's own edit may be stored by now. Sending it again must not take it for a colleague's
  // change.
  backend.state = 'ok';
  await tap('确认');
  expect(toasts().at(-1)).toBe('发布成功');
});

test('a closed order whose state comes as a text can be opened again', async () => {
  // The text '0' is truthy in JavaScript, so a bare truth check would take this closed order for
  // an open one. The body expected below has the number 1.
  const order = { id: 710003, orderState: '0', publishUserId: 'E1001' };
  const backend = await openScreen(
    'HeDanDetails',
    { id: 710003 },
    { answers: { '/b/collaorder/query': () => order } },
  );
  await tap('更多');
  await tap('开启合单');
  expect(backend.bodiesTo(UPDATE)).toEqual([{ id: 710003, orderState: 1 }]);
});

test('a code that comes late opens no sheet over the next screen', async () => {
  const CODE = '/b/wechatminiwxa/getCollaborateWxaCode';
  const answer = { miniUrl: 'https://example.com/code.png' };
  // The code takes 2000 ms and the next screen is watched for 3000 ms, so the answer arrives while
  // the sharing screen is covered.
  await openScreen(
    'HisContract',
    { memberUserId: 'P2001' },
    { answers: { [CODE]: () => new Promise((tell) => setTimeout(tell, 2000, answer)) } },
  );
  // Hidden elements are included because a sheet on the covered screen would otherwise go
  // unnoticed.
  const sheet = () => screen.queryByText('分享海报\n到好友', { includeHiddenElements: true });
  await tap(screen.getAllByText('分享')[0]!);
  await after(3000, () => openOrder(710001));
  expect(sheet()).toBeNull();
  await after(500, () => navigationRef.goBack());
  expect(sheet()).toBeTruthy();
});

test('others follow it, offer workers, and see only those whom they have offered', async () => {
  const backend = await openScreen('HeDanDetails', { id: 710012 }, { os: 'ios' });
  await tap('关注');
  expect(toasts()).toEqual(['已添加到我的关注']);
  await tap('已关注');
  expect(toasts()).toContain('已从我的关注移除');
  await tap('周敏推荐');
  expect(toasts()).toContain('没有权限查看其他人的简历哦');
  await tap('推荐阿姨简历');
  // Calling the function from the screen's parameters takes the place of choosing workers there.
  const { callBack } = shown().params as { callBack: (resumes: object[]) => void };
  const resume = { id: 5, resumeUserId: 5, resumeUserName: '王芳', name: '王芳' };
  backend.state = 'lost';
  await after(500, () => callBack([resume]));
  await after(500, () => navigationRef.goBack());
  screen.getByText('网络不好\n推荐的简历可能没有保存');
  backend.state = 'ok';
  await tap('重新保存');
  const other = { ...resume, id: 6, resumeUserId: 6 };
  await after(500, () => callBack([resume, other]));
  const order = await ask(backend, ORDER, { id: 710012 });
  backend.answers[ORDER] = () => ({ ...order, orderState: 0 });
  await after(500, () => callBack([{ ...resume, id: 7, resumeUserId: 7 }]));
  expect(toasts().at(-1)).toBe('对方已关闭合单，不再接收简历');
  const sent = backend.bodiesTo('/b/collaorder/recommendResume');
  // Resume 5 was chosen twice and saved anew after the lost answer, yet it is in one body only.
  // Resume 7 is in none, since the order was closed by then.
  expect(sent.map(({ resumeList }) => resumeList)).toEqual([[resume], [other]]);
});

test('a message about another order starts the open screen afresh; one that is gone says so', async () => {
  await openScreen('HeDanDetails', { id: 710001 });
  // 710009 has another publisher, so the owner's title must give way to the visitor's view on the
  // same screen.
  await after(500, () => openOrder(710009));
  await tap('关注');
  expect(screen.queryByText(/我收到的简历/)).toBeNull();
  expect(screen.getByText('发单人信息')).toBeTruthy();
  await after(500, () => openOrder(1));
  await tap('返回首页');
  expect(shown().name).toBe('TorvinHetan');
});

test('an order goes to WeChat as a card whose picture bears its texts', async () => {
  const place = { province: '浙江省', city: '杭州市', district: '西湖区' };
  // The salary is left empty, and the expected texts show that it then takes up no line in the
  // picture.
  const orderOf = (address: string) => ({
    id: 9,
    orderState: 1,
    orderTypeComment: '月嫂',
    salaryComment: '',
    ...place,
    address,
  });
  const textsFor = async (address: string) => {
    await openScreen(
      'HeDanDetails',
      { id: 9 },
      { answers: { '/b/collaorder/query': () => orderOf(address) } },
    );
    appConfig.heDanOriginalId = 'gh_orders';
    await tap('分享');
    await tap('分享链接\n到好友');
    // Nothing covers what the host shows.
    expect(screen.queryByText('分享链接\n到好友')).toBeNull();
    const [[{ image, spPath }]] = phone.callsOf('extra.shareSP') as any;
    expect(spPath).toBe('/pages/hall/hedanDetail/hedanDetail?id=9');
    // The picture's address holds each text as base64url between `text_` and the next comma.
    return [...image.matchAll(/text_([^,]*)/g)].map(([, code]) =>
      Buffer.from(code, 'base64url').toString(),
    );
  };
  // The line holds 19 characters, "地址:浙江省杭州市西湖区" are 12 of them.
  expect(await textsFor('一二三四五六七')).toEqual([
    '月嫂',
    '地址:浙江省杭州市西湖区一二三四五六七',
  ]);
  // 12 + 8 = 20 characters are one too many, so the last one moves to a second line.
  expect(await textsFor('一二三四五六七八')).toEqual([
    '月嫂',
    '地址:浙江省杭州市西湖区一二三四五六七',
    '八',
  ]);
  // Of 40 characters the first line takes 7. The other 33 exceed the second line, which keeps 16
  // and three dots, 19 in all.
  expect((await textsFor('一'.repeat(40))).at(-1)).toBe(`${'一'.repeat(16)}...`);
});
