/*
 * Drives the lead form as a user would, for new leads and for stored ones, and judges it by the
 * bodies sent to create and update, the toasts and the routes. Between taps the tests switch the
 * simulated backend to failing, slow or lost answers, or alter the object that the query returns,
 * which plays a colleague's edit. Passing the same backend to a second openScreen keeps what it
 * has stored and received, so a form opened anew can be checked against the earlier one.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import {
  after,
  openScreen,
  routes,
  shown,
  tap,
  tapQuickly,
  toasts,
  type,
} from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { refetchAll } from '../../services/request/changes';

/** Chooses from a sheet that stays open for more. */
async function choose(row: string, ...options: string[]) {
  // The row is found by its text: the placeholder 请选择需求 while nothing is chosen, the label 需求
  // afterwards. Tapping an option that is already chosen takes it out again.
  await tap(row);
  for (const option of options) await tap(option);
  await tap('确定');
}

/**
 * Enters a service, a source, a name and a phone number, which is enough for a save to go through.
 */
async function fillIn() {
  await choose('请选择需求', '月嫂');
  await tap('请选择来源');
  await tap('门店到访');
  await type('请输入姓名', '测试女士');
  await type('请输入电话', '13900009999');
}

test('a lead is entered once, and a failed save keeps all of it', async () => {
  const callBack = jest.fn();
  const backend = await openScreen('ClueAdd', { callBack, visitOpenId: 'V1' }, { os: 'ios' });
  // An empty form is refused with a single toast, for the service, although other entries are
  // missing too.
  await tap('保存');
  await fillIn();
  await type('请输入胎数', '2');

  backend.state = 'error';
  await tap('保存');
  expect(toasts()).toEqual(['请选择需求', '系统繁忙，请稍后再试']);
  expect(callBack).not.toHaveBeenCalled();

  backend.state = 'ok';
  // Forgets the failed attempt, so that the body counted below can only come from the two quick
  // taps.
  backend.requests.length = 0;
  await tapQuickly('保存', '保存');
  await after(2000);
  // The whole body is compared: fields nobody touched go out as empty strings, zeros or empty
  // objects instead of being left out, and the unanswered 预产医院 is sent along with an empty value.
  expect(backend.bodiesTo('/b/clue/create')).toEqual([
    {
      productIdList: ['1103'],
      customerPhone: '13900009999',
      customerName: '测试女士',
      dealUserId: '',
      province: '',
      city: '',
      district: '',
      address: '',
      houseNumber: '',
      longitude: 0,
      latitude: 0,
      remark: '',
      source: '门店到访',
      requireParam: {},
      customerParam: {},
      extendParamBeanList: [
        { paramKey: '303-0', paramName: '胎数', paramType: 1, paramValue: '2' },
        { paramKey: '303-1', paramName: '预产医院', paramType: 1, paramValue: '' },
      ],
      visitOpenId: 'V1',
    },
  ]);
  // Called once in all: neither the refused nor the failed save reached it.
  expect(callBack.mock.calls).toEqual([[true, null]]);
  expect(shown().name).toBe('EmptyPageHint');

  await openScreen('cluemanage', undefined, { os: 'ios', backend });
  expect(screen.getByText(/测试女士/)).toBeTruthy();
});

test('the workers who fit a new lead take the place of its form', async () => {
  await openScreen('ClueAdd', { otherParams: { nickName: '周女士', phone: '139' } }, { os: 'ios' });
  await fillIn();
  await tap('保存并自动推荐');
  // The form is replaced and not covered, so going back from the workers does not lead to a form
  // that is already saved. The check after two seconds makes sure that nothing is added to the
  // routes later.
  expect(routes()).toEqual(['EmptyPageHint', 'ClueManageAuntSelect']);
  await after(2000);
  expect(routes()).toHaveLength(2);
});

// An extension is cut off and the user told so, whether it follows 转 or a comma. The prefix +86
// and spaces vanish without a word. Twelve digits fit no number, so the field stays empty and the
// toast quotes them.
test.each([
  ['0571-88001234转12', '057188001234', '分机号没有填入，请核对电话'],
  ['13800000001,12', '13800000001', '分机号没有填入，请核对电话'],
  ['+86 138 0000 0001', '13800000001', undefined],
  ['138000000011', '', '“138000000011”不能用作电话，请手动填写'],
])('the contact %s gives the number "%s"', async (value, number, told) => {
  await openScreen('ClueAdd');
  phone.answers['extra.openUri'] = { value };
  await tap('通讯录');
  expect(screen.getByPlaceholderText('请输入电话').props.value).toBe(number);
  expect(toasts().at(-1)).toBe(told);
});

test('another contact does not get the number of the one before', async () => {
  await openScreen('ClueAdd');
  phone.answers['extra.openUri'] = { name: '周女士', value: '13800000001' };
  await tap('通讯录');
  phone.answers['extra.openUri'] = { name: '王先生', value: '138000000011' };
  await tap('通讯录');
  screen.getByDisplayValue('王先生');
  // The second contact's number is refused, and keeping the first one would pair 王先生 with the
  // phone of 周女士.
  expect(screen.getByPlaceholderText('请输入电话').props.value).toBe('');
});

test('a lead whose answer was lost is not entered again unasked, by neither button', async () => {
  const backend = await openScreen('ClueAdd', undefined, { os: 'ios' });
  await fillIn();
  backend.state = 'lost';
  await tap('保存');
  backend.state = 'ok';
  await tap('保存并自动推荐');
  // The first request did arrive, only its answer was lost. The other button must therefore ask
  // before it sends, and the count rises to two only after 再次提交.
  expect(backend.bodiesTo('/b/clue/create')).toHaveLength(1);
  await tap('再次提交');
  expect(backend.bodiesTo('/b/clue/create')).toHaveLength(2);
});

test('nor when the form was opened anew, though what its service asks for came after the tap', async () => {
  const backend = await openScreen('ClueAdd', undefined, { os: 'ios' });
  // The rows arrive three seconds after the service is chosen, hence after the tap on save; the
  // wait of four seconds covers them. The form then holds other rows than at the tap, and must
  // still be recognised as the same entry when it is filled in anew.
  backend.answers['/b/itemclueextendparam/queryList'] = () =>
    new Promise((resolve) => setTimeout(resolve, 3000, [{ id: 1, paramName: '胎数' }]));
  await fillIn();
  backend.state = 'lost';
  await tap('保存', 4000);
  expect(backend.bodiesTo('/b/clue/create')).toHaveLength(1);
  backend.state = 'ok';
  await openScreen('ClueAdd', undefined, { backend });
  await fillIn();
  await tap('保存');
  screen.getByText('再次提交');
});

test('an edited lead keeps what the form does not show, and a service that is no longer offered', async () => {
  const lead = {
    id: 20001,
    platform: 'dovrik',
    customerName: '李女士',
    customerPhone: '13900000001',
    productList: [{ id: 99, name: '旧服务' }],
    province: '浙江省',
    longitude: 120.1,
    houseNumber: '3 幢',
    requireParam: { sex: null, ageFloor: 0, ageCeil: 0, hobby: '围棋' },
    customerParam: null,
    extendParamList: [{ paramKey: 'k', paramName: '胎数', paramType: 1, paramValue: '1' }],
    remark: null,
  };
  const backend = await openScreen(
    'ClueAdd',
    { clueId: 20001 },
    { os: 'ios', answers: { '/b/clue/query': () => lead } },
  );
  // The lead brings its own extra answers, so opening it asks for no rows; they are asked for once
  // 钟点工 is added.
  expect(backend.bodiesTo('/b/itemclueextendparam/queryList')).toEqual([]);
  expect(screen.getByText('旧服务')).toBeTruthy();
  expect(screen.getByText('不限')).toBeTruthy();

  await choose('需求', '钟点工');
  await tap('雇主家庭面积');
  await type('请输入雇主家庭面积', '12.5');
  // 12.5 is refused because the area must be a positive whole number, so the update below is the
  // first one sent.
  await tap('保存');
  await type('请输入雇主家庭面积', '12');
  await type('您可以备注客户额外的情况', ' 周末来 ');
  // Leaving with changes asks first, and cancelling that question keeps the form as it was, ready
  // to be saved.
  await tap('返回');
  expect(screen.getByText('您的信息还没有保存，确定要退出吗？')).toBeTruthy();
  await tap('取消');
  await tap('保存');
  expect(toasts()).toEqual(['雇主家庭面积请输入正整数', '保存成功']);
  // What the form does not show travels on: the hobby inside requireParam, the door and the
  // longitude. The old service keeps its numeric id 99 beside the new string id, the remark is
  // trimmed, and the new row for 房屋面积 stands before the stored answer.
  expect(backend.bodiesTo('/b/clue/update')).toEqual([
    expect.objectContaining({
      id: 20001,
      productIdList: [99, '1106'],
      source: 'Dovrik',
      remark: '周末来',
      houseNumber: '3 幢',
      longitude: 120.1,
      requireParam: lead.requireParam,
      customerParam: { houseArea: '12' },
      extendParamBeanList: [
        { paramKey: '306-0', paramName: '房屋面积', paramType: 1, paramValue: '' },
        ...lead.extendParamList,
      ],
    }),
  ]);
  // Saved by now: nothing is asked any more.
  await tap('返回');
  expect(shown().name).toBe('EmptyPageHint');
});

// The last column is the latitude expected after saving: 30.2 where the typed address still fits
// the stored place, 0 where it names another. A bare door such as 2-3-402 names no place and keeps
// it; 新翠苑小区 merely contains the stored name 翠苑小区 and loses it.
test.each([
  ['南苑街 103 号', '文一西路 200 号', 0],
  ['南苑街 103 号', '3号楼一单元101室', 30.2],
  ['南苑街 103 号', '二单元101室', 30.2],
  ['南苑街 103 号', '2-3-402', 30.2],
  ['南苑街 103 号国际大厦', '南苑街 103 号东方大厦', 30.2],
  ['翠苑小区3幢502', '翠苑小区3幢503', 30.2],
  ['翠苑小区2号楼502', '翠苑小区3号楼502', 30.2],
  ['翠苑小区2号楼502', '和平小区2号楼502', 0],
  ['3幢502', '和平小区3幢502', 0],
  ['文三路数字生活街区文三路 478 号', '文三路478号3幢', 30.2],
  ['5号楼咖啡馆文三路 478 号', '文三路 478 号 3 幢', 30.2],
  ['文三路数字生活街区文三路 478 号', '文三路数字生活街区 3 幢', 30.2],
  ['文三路数字生活街区文三路 478 号', '文三路 90 号', 0],
  ['浙江省杭州市西湖区翠苑街道翠苑小区', '翠苑小区3幢101', 30.2],
  ['翠苑小区', '西湖区翠苑小区3幢101', 30.2],
  ['翠苑小区', '新翠苑小区3幢101', 0],
  ['', '翠苑小区3幢101', 30.2],
])(
  'in place of %s the address %s takes the former door with it, and the place only if that is elsewhere',
  async (address, typed, latitude) => {
    const lead = { id: 20001, source: '58', customerName: '李女士', customerPhone: '13900000001' };
    const place = {
      province: '浙江省',
      address,
      longitude: 120.1,
      latitude: 30.2,
    };
    const clue = { ...lead, ...place, houseNumber: '2 幢 402 室', productList: [{ id: 1103 }] };
    const backend = await openScreen(
      'ClueAdd',
      { clueId: 20001 },
      { answers: { '/b/clue/query': () => clue } },
    );
    // The form shows address and door as one text, so this is what the field holds on opening.
    // Adding a 1 and taking it away must leave nothing to ask about.
    const whole = `${address}2 幢 402 室`;
    await type('例：1号楼一单元101室', `${whole}1`);
    await type('例：1号楼一单元101室', whole);
    await tap('返回');
    expect(shown().name).toBe('EmptyPageHint');

    await openScreen('ClueAdd', { clueId: 20001 }, { backend });
    // Emptying the field first shows that the new text is measured against the stored address, not
    // against what the field held a moment before.
    await type('例：1号楼一单元101室', '');
    await type('例：1号楼一单元101室', typed);
    await tap('保存');
    // The typed text goes whole into the address, and the door is emptied, or 2 幢 402 室 would be
    // appended to the new address.
    expect(backend.bodiesTo('/b/clue/update')).toEqual([
      expect.objectContaining({ address: typed, houseNumber: '', latitude }),
    ]);
  },
);

test('a street that is typed and taken back is no change, also of a lead without door and place', async () => {
  // Door and coordinates are absent here, not empty; that difference must not pass for a change.
  const clue = { id: 20001, province: '浙江省', address: '南苑街' };
  await openScreen('ClueAdd', { clueId: 20001 }, { answers: { '/b/clue/query': () => clue } });
  await type('例：1号楼一单元101室', '南苑街1');
  await type('例：1号楼一单元101室', '南苑街');
  await tap('返回');
  expect(shown().name).toBe('EmptyPageHint');
});

test('what was only chosen is not left unasked, a lead that was only looked at is', async () => {
  const lead = { id: 20001, productList: [{ id: 1106, name: '钟点工' }] };
  const answers = { '/b/clue/query': () => lead };
  await openScreen('ClueAdd', { clueId: 20001 }, { os: 'ios', answers });
  // Waits for the row that the service asks for. Its arrival alters the form's contents without
  // the user, and must not count as an edit.
  screen.getByText('房屋面积');
  await tap('返回');
  expect(shown().name).toBe('EmptyPageHint');
  await openScreen('ClueAdd', undefined, { os: 'ios' });
  await choose('需求', '钟点工');
  await tap('返回');
  screen.getByText('您的信息还没有保存，确定要退出吗？');
});

test('what the services of a lead ask for stays when it is read anew', async () => {
  const lead = { id: 20001, source: '58', customerName: '李女士', customerPhone: '13900000001' };
  const clue = { ...lead, productList: [{ id: '1103', name: '月嫂' }], remark: '' };
  const answers = { '/b/clue/query': () => clue };
  const backend = await openScreen('ClueAdd', { clueId: 20001 }, { answers });
  // The query returns this very object, so changing it and refetching is how a newer version of
  // the lead reaches the open form.
  clue.remark = '周末联系';
  await after(1000, () => refetchAll());
  screen.getByText('预产医院');
  await type('请输入胎数', '2');
  clue.remark = '晚上联系';
  await after(1000, () => refetchAll());
  await tap('保存');
  // Both sides survive: the remark was not touched here and follows the latest reading, while the
  // typed 2 stays in its row, though the stored lead has no such answers.
  expect(backend.bodiesTo('/b/clue/update')).toMatchObject([
    {
      remark: '晚上联系',
      extendParamBeanList: [
        { paramName: '胎数', paramValue: '2' },
        { paramName: '预产医院', paramValue: '' },
      ],
    },
  ]);
});

test('a service that a colleague has put in place of the former one keeps its answers', async () => {
  const lead = { id: 20001, source: '58', customerName: '李女士', customerPhone: '13900000001' };
  const clue = {
    ...lead,
    productList: [{ id: '1103', name: '月嫂' }],
    extendParamList: [] as object[],
  };
  const answers = { '/b/clue/query': () => clue };
  const backend = await openScreen('ClueAdd', { clueId: 20001 }, { answers });
  screen.getByText('预产医院');
  const area = { paramKey: 'area', paramName: '房屋面积', paramType: 1, paramValue: '120' };
  // The form still shows 月嫂 when the stored lead changes. Only the name is edited here, so the
  // save has to carry the colleague's service and the answer 120 along.
  Object.assign(clue, { productList: [{ id: '1106', name: '钟点工' }], extendParamList: [area] });
  await type('请输入姓名', '李梅');
  await tap('保存');
  expect(backend.bodiesTo('/b/clue/update')).toMatchObject([
    { productIdList: ['1106'], extendParamBeanList: [area] },
  ]);
});

test('what another service asks for is asked again after a failure, and the rows of the former one go', async () => {
  const backend = await openScreen('ClueAdd', undefined, { os: 'ios' });
  await choose('请选择需求', '月嫂');
  await type('请输入胎数', '2');
  backend.state = 'error';
  // Tapping 月嫂 again removes it, which leaves 钟点工 alone. Its rows fail to load, yet 胎数 must go at
  // once, as it belongs to the service that was taken out.
  await choose('需求', '月嫂', '钟点工');
  backend.state = 'ok';
  expect(screen.queryByText('胎数')).toBeNull();
  await tap('部分选项加载失败，点击重试');
  screen.getByText('房屋面积');
  expect(screen.queryByText('部分选项加载失败，点击重试')).toBeNull();
});

test('rows that are added in one go all appear', async () => {
  await openScreen('ClueAdd', undefined, { os: 'ios' });
  // Each tap adds a row before the other has settled; building both on the same old list would
  // lose one of them.
  await tapQuickly('年龄要求', '服务时长');
  screen.getByText('31-40岁');
  screen.getByText('1年');
});

test('a card that could not be read changes nothing', async () => {
  const backend = await openScreen('ClueAdd', undefined, { os: 'ios' });
  await tap('身份证');
  await type('身份证号', '33');
  backend.state = 'error';
  // The photo itself succeeds and only the reading of it fails, so the number typed by hand has to
  // stay.
  phone.answers['util.photo'] = { filePath: '/card.jpg' };
  await tap('添加身份证');
  expect(toasts().at(-1)).toBe('图片解析失败,系统繁忙，请稍后再试');
  expect(screen.getByDisplayValue('33')).toBeTruthy();
});

test('neither a camera that never answered nor a late list gets in the way', async () => {
  const backend = await openScreen('ClueAdd', { clueId: 20001 }, { os: 'ios' });
  await tap('身份证');
  // A million milliseconds is over a quarter of an hour, longer than the test waits, so the
  // camera's answer stays pending while the save goes through.
  phone.delay = 1e6;
  await tap('添加身份证');
  phone.delay = 0;
  await tap('保存');
  expect(backend.bodiesTo('/b/clue/update')).toHaveLength(1);

  await openScreen('ClueAdd', undefined, { state: 'slow' });
  // Both lists are still loading when the second row is tapped. The list for the first must not
  // open when it comes in within the fifteen seconds.
  await tap('请选择需求');
  await tap('请选择线索归属(销售)');
  await after(15000);
  expect(screen.queryByText('月嫂')).toBeNull();
});

test('an age that is typed backwards or by half is refused where it is typed', async () => {
  await openScreen('ClueAdd', { clueId: 20001 }, { os: 'ios' });
  await tap('41-50岁');
  const write = (label: string, text: string) =>
    after(0, () => fireEvent.changeText(screen.getByLabelText(label), text));
  // The range starts at 41, so 30 is refused, and so is an empty end. Full-width digits with a
  // unit are read as 45, which gives 41-45岁. The sheet stays open after each refusal, so the next
  // value can be written straight away.
  await write('最大值', '30');
  await tap('确定');
  await write('最大值', '');
  await tap('确定');
  await write('最大值', '４５岁');
  await tap('确定');
  expect(toasts()).toEqual(['最大值不能小于最小值', '请输入最大值']);
  expect(screen.getByText('41-45岁')).toBeTruthy();
});

test("the customer's wishes of two who edit a lead at once stand side by side", async () => {
  const lead = {
    id: 20001,
    customerName: '李女士',
    customerPhone: '13900000001',
    source: '门店到访',
    productList: [{ id: 99, name: '旧服务' }],
    requireParam: {
      education: '不限',
      homeRequire: '住家',
      workingLifeFloor: 1,
      workingLifeCeil: 3,
    },
    customerParam: { weixin: 'li' },
  };
  const answers = { '/b/clue/query': () => lead };
  const backend = await openScreen('ClueAdd', { clueId: 20001 }, { os: 'ios', answers });
  await tap('高中');
  await tap('经验要求');
  await tap('3-5年(经验丰富)');
  const years = { workingLifeFloor: 5, workingLifeCeil: 40 };
  // The colleague changes three wishes. Education and experience were also changed here, so the
  // first save stops and names both; 钟点 meets no edit of the user's and is taken over silently.
  lead.requireParam = { education: '初中', homeRequire: '钟点', ...years };
  await tap('保存', 1500);
  expect(toasts()).toEqual(['同事刚刚把学历要求改为“初中”，经验要求改了，请核对后再保存']);
  // The second tap counts as confirmation: 高中 overrides the colleague's 初中, while 钟点 stays.
  await tap('保存', 1500);
  expect(backend.bodiesTo('/b/clue/update')).toMatchObject([
    { requireParam: { education: '高中', homeRequire: '钟点' } },
  ]);
});

test('what the user puts in place of a value that a colleague has stored stands, also the former one', async () => {
  const lead = { id: 20001, source: '58', customerName: '李女士', customerPhone: '13900000001' };
  const customerParam = { weixin: 'li', houseArea: 90 };
  const clue = { ...lead, productList: [{ id: 99, name: '旧服务' }], customerParam };
  const answers = { '/b/clue/query': () => clue };
  const backend = await openScreen('ClueAdd', { clueId: 20001 }, { answers });
  await type('请输入雇主家庭面积', '95');
  clue.customerParam = { ...customerParam, weixin: 'li2' };
  await after(1000, () => refetchAll());
  // The value li is what the form was opened with, but by now li2 is stored. Comparing with the
  // first reading would see no change and lose the entry. No conflict is reported, since the user
  // typed over li2 after it had arrived.
  await type('请输入客户微信号', 'li');
  screen.getByDisplayValue('li');
  await tap('保存');
  expect(toasts()).toEqual(['保存成功']);
  expect(backend.bodiesTo('/b/clue/update')).toMatchObject([
    { customerParam: { weixin: 'li', houseArea: '95' } },
  ]);
});

test('services that could not be read again are still offered; a tap in vain opens nothing later', async () => {
  const backend = await openScreen('ClueAdd', {}, { os: 'ios' });
  backend.state = 'error';
  await after(1000, () => refetchAll());
  await tap('请选择需求');
  // The list from the first reading stays in use when reading it again fails.
  screen.getByText('月嫂');

  await openScreen('ClueAdd', {}, { backend });
  // This form was opened while the backend was failing, so it has no list to show. The tap is
  // spent: services that load later must not open a sheet by themselves.
  await tap('请选择需求');
  backend.state = 'ok';
  await after(1000, () => refetchAll());
  expect(screen.queryByText('月嫂')).toBeNull();
});
