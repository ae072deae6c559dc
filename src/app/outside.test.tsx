import { StackActions } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import Film from 'react-native-video';
import { ApiFailure } from '../../simulator/backend/handlers';
import { employees } from '../../simulator/backend/company';
import { hostTells } from '../../simulator/phone/hostTells';
import { pressBack } from '../../simulator/phone/BackHandler';
import { readLaunch } from '../../simulator/phone/launch';
import { after, openScreen, routes, shown, tap, type } from '../../simulator/phone/openScreen';
import { phone } from '../../simulator/phone/phone';
import samples from '../../simulator/phone/routeSamples.json';
import { startPhone } from '../../simulator/phone/testPhone';
import { TextInput } from '../look/primitives';
import { confirm } from '../services/feedback/confirm';
import { deviceStorage } from '../services/login/deviceStorage';
import { message } from '../services/eventChannel';
import { globalValueConfig } from '../services/login/globalValueConfig';
import { saveLoginInfo } from '../services/login/loginStorage';
import { MessageTips } from '../services/feedback/MessageTips';
import { goBack, replaceScreen } from '../services/navigation/navigation';
import { navigationRef } from '../services/navigation/navigationRef';
import { pageTool } from '../services/publicTool/pageTool';
import type { HostEvents } from '../services/host/hostEvents';
import type { RouteName } from '../services/navigation/routeGroup';
import { Root } from './Root';
import { RootFrame } from './RootFrame';
import type { LaunchProperties } from './start/launch';

/** What opens pages without the user: a tapped push message on an iPhone, the host on Android. */
const tellPush = (linkPage: number, id: unknown) =>
  hostTells('iOSPushNotification', JSON.stringify({ linkPage, param: { id } }));
const push = (linkPage: number, id: unknown) => after(700, () => tellPush(linkPage, id));
const openPage = (event: HostEvents['openPage']) => after(700, () => hostTells('openPage', event));

const back = () => after(700, () => goBack(navigationRef));

const CANCEL = '/b/order/cancel';

async function signIn(account: string) {
  await type('请输入您的账号', account);
  await type('请输入密码', 'Sample123');
  await tap('登录', 3000);
}

const UNSAVED = /未保存|还没有保存|是否保存/;

/** The forms that ask before what was typed is lost. */
const forms =
  'MoreCollectMoney THPublish CreatingAlliances AlliancesInfos ReportFeedback EmployeeDetail AddPostAuth smsMarketing SMSFeedback EditCall AddressEdit ShopDetail EditFundSetting Feedback AddFlight InviteSetting creditEnquiry ReferralSetting LiveClassCreate RecordClassPrice PublishComments StudentFollowUpAdd MicrositeSettingShopDetail MicrositeShareTextEdit UploadContractTemplate ContractEditSeal ContractAdd ExchangeAunt ChangeContractState AddComplaint RegisterBusiness BindBusiness ModifyBusiness ChangeBusinessAccount ClueAdd ClueManageReceiptAdd AddFollowRecord AddClueRemind SetupCommission WorkOrderReminder AdditionalInfo ServiceReminder SaleRemarked CollectMoney ValetOrder NewAddress ClientBalanceRecharge ClientRemark AddServiceItem CreateAppointment ArticleEdit Withdrawal ExtractingMoneyAccountConfig AuntEdit AddCareer AddFamilyMember AuntEvaluate AddBankCard AuntReceiptAdd Register ExamineOrderPostAddress'.split(
    ' ',
  ) as RouteName[];

const fields = () =>
  screen.UNSAFE_queryAllByType(TextInput).filter(({ props }) => props.editable !== false);

/** Types into the first field that takes it, and gives what stands there then. */
async function fillSomething(): Promise<string> {
  for (let index = 0; index < fields().length; index++) {
    for (const mark of ['王', '3']) {
      const before = String(fields()[index]!.props.value ?? '');
      await after(100, () => fireEvent.changeText(fields()[index]!, before + mark));
      const now = String(fields()[index]!.props.value ?? '');
      if (now !== before) return now;
    }
  }
  throw new Error('nothing can be typed here');
}

test.each(forms)('%s keeps what was typed when the host opens a page', async (route) => {
  await openScreen(route, (samples as Record<string, any>)[route]);
  await after(2500);
  const typed = await fillSomething();
  const isThere = () => fields().some(({ props }) => String(props.value ?? '') === typed);
  await openPage({ name: 'AuntDetail', id: 10003, needResetRoot: false });
  expect(shown().name).toBe('AuntDetail');
  await after(700, pressBack);
  expect(shown().name).toBe(route);
  expect(isThere()).toBe(true);
  await openPage({ name: 'AuntDetail', id: 10003 });
  screen.getByText(UNSAVED);
  expect(shown().name).toBe(route);
  expect(isThere()).toBe(true);
  // The wizard of résumés offers to save, and loses by its other button.
  await tap(/^(取消|确定)$/);
  expect(routes()).toEqual(['AuntDetail']);
});

const askForNote = () => after(0, () => MessageTips.showHUDInputTips({ title: '请输入备注' }));
const lead = { clueId: 20004 };

/** Sheets and dialogs: the screen below, the way there, and a field. */
const layers: [string, object | undefined, (string | typeof askForNote)[], string][] = [
  ['ClueDetails', lead, ['更多', '向客户收钱'], '请输入金额'],
  ['ClueDetails', lead, ['更多', '添加提醒'], '备注'],
  ['ClueDetails', lead, ['文字输入', '关闭', '请填写跟进信息(必填)'], '请填写跟进信息(必填)'],
  ['cluemanage', undefined, ['写跟进'], '请填写跟进信息'],
  ['OrderDetail', { orderId: 'D202600001' }, ['取消订单'], '请输入取消原因'],
  ['ExtractingMoneyAccount', undefined, ['添加杂项收支'], '请输入金额'],
  ['Feedback', undefined, [askForNote], '请输入内容'],
];

test.each(layers)('%s %j %j keeps what was typed as well', async (route, params, way, field) => {
  await openScreen(route as RouteName, params as never);
  await after(2500);
  for (const step of way) await (typeof step === 'string' ? tap(step) : step());
  await type(field, '500');
  await openPage({ name: 'AuntDetail', id: 10003, needResetRoot: false });
  await after(700, pressBack);
  await openPage({ name: 'AuntDetail', id: 10003 });
  expect(screen.getAllByText(UNSAVED)).toHaveLength(1);
  await tap('取消');
  screen.getByDisplayValue('500');
  await type(field, '');
  await openPage({ name: 'AuntDetail', id: 10003 });
  expect(routes()).toEqual(['AuntDetail']);
});

test.each([
  ['cluemanage', undefined, '写跟进', '请填写跟进信息', '关闭面板', '确定'],
  ['OrderDetail', { orderId: 'D202600001' }, '取消订单', '请输入取消原因', '再想想', '确定取消'],
])(
  '%s %j asks about a text until it is saved, also when it was closed meanwhile',
  async (...row) => {
    const [route, params, opener, field, close, save] = row;
    await openScreen(route as RouteName, params as never);
    const open = () => tap(screen.getAllByText(opener)[0]!, 1000);
    await open();
    await type(field, '500');
    await tap(close);
    await open();
    await openPage({ name: 'AuntDetail', id: 10003 });
    screen.getByText(UNSAVED);
    await tap('取消');
    await tap(save);
    await openPage({ name: 'AuntDetail', id: 10003 });
    expect(routes()).toEqual(['AuntDetail']);
  },
);

test('the way back to `Home` asks nothing about a text there, which stays', async () => {
  await openScreen('cluemanage');
  await tap(screen.getAllByText('写跟进')[0]!, 1000);
  await type('请填写跟进信息', '500');
  await after(700, () => pageTool.navigate(navigationRef, 'Feedback'));
  await after(700, () => pageTool.navigate(navigationRef, 'Home'));
  expect(shown().name).toBe('Home');
  screen.getByDisplayValue('500');
});

test('a message that leads to a tab of `Home` closes a sheet after a question, or once it is saved', async () => {
  const backend = await openScreen('ClueDetails', lead, { below: ['Home'], os: 'ios' });
  let answer: (saved: null) => void = () => {};
  backend.answers['/b/shopbookkeep/add'] = () => new Promise((resolve) => (answer = resolve));
  await tap('更多');
  await tap('向客户支出', 1000);
  await type('请输入金额', '500');
  await push(102, 1);
  screen.getByText(UNSAVED);
  await tap(screen.getAllByText('取消').at(-1)!);
  await tap('请选择账户', 1000);
  await tap('微信', 1000);
  await tap('确定');
  await push(102, 1);
  expect(routes()).toEqual(['Home', 'ClueDetails']);
  await after(10, () => answer(null));
  await after(700);
  expect(routes()).toEqual(['Home']);
});

test.each([
  ['ChooseSmsPeople', { typeId: 8 }, '选择王桂兰'],
  ['SmsMarketingSelectPerson', { typeInfo: { id: 1, all: 1 } }, '移除李女士'],
])('%s keeps whom the user has chosen', async (route, params, choice) => {
  await openScreen(route as RouteName, params as never);
  await tap(choice);
  await openPage({ name: 'AuntDetail', id: 10003 });
  screen.getByText(UNSAVED);
  expect(shown().name).toBe(route);
});

const push20004 = () => push(1, 20004);

test('an open dialog waits with its own order while a message shows another one', async () => {
  const backend = await openScreen('OrderDetail', { orderId: 'D202600001' }, { os: 'ios' });
  await tap('取消订单');
  await type('请输入取消原因', '客户改期');
  await push(5, 'D202600002');
  expect(shown().params).toMatchObject({ orderId: 'D202600002' });
  expect(screen.queryByDisplayValue('客户改期')).toBeNull();
  await back();
  await tap('确定取消');
  expect(backend.bodiesTo(CANCEL)).toMatchObject([{ id: 'D202600001', closeReason: '客户改期' }]);
});

test('menus and questions stand over their own page only, and act on its record', async () => {
  const backend = await openScreen('WorkOrderDetail', { serverOrderId: 610002 }, { os: 'ios' });
  await tap('更多操作');
  await push(14, 610003);
  expect(screen.queryByText('关闭服务')).toBeNull();
  await back();
  await tap('关闭服务');
  expect(backend.bodiesTo('/b/cleanserviceorder/cancel')).toMatchObject([{ id: 610002 }]);

  const ask = () => MessageTips.showHUDInputTips({ title: '请输入备注' });
  await after(0, ask);
  await type('请输入内容', '三楼');
  await push20004();
  await after(0, () => confirm('确认删除吗？', '确定', () => {}));
  expect(screen.queryByText('请输入备注')).toBeNull();
  await back();
  screen.getByDisplayValue('三楼');
  expect(screen.queryByText('确认删除吗？')).toBeNull();
});

test('the page that the host opens during a save comes once a form that stays is saved', async () => {
  const backend = await openScreen('LiveClassDetail', { id: 843001 });
  let answer: (saved: null) => void = () => {};
  backend.answers['/b/courselive/updateLiveCourse'] = () =>
    new Promise((resolve) => (answer = resolve));
  await tap('编辑课程简介');
  await openPage({ name: 'AuntDetail', id: 10003 });
  expect(shown().name).toBe('LiveClassDetail');
  await after(10, () => answer(null));
  await after(700);
  expect(routes()).toEqual(['AuntDetail']);
});

test('it also comes after a save that waits for a photo', async () => {
  const backend = await openScreen('staffmanage');
  let store: (address: string) => void = () => {};
  backend.answers['/core/upload/uploadPic'] = () => new Promise((resolve) => (store = resolve));
  await tap('周倩(员工)');
  await tap('上传照片');
  await tap('相机');
  await tap('保存');
  await openPage({ name: 'moreSettings' });
  expect(shown().name).toBe('EmployeeDetail');
  await after(3000, () => store('https://photo.example.com/1.jpg'));
  expect(routes()).toEqual(['moreSettings']);
});

test('it is not forgotten when the photo fails over which the user is asked', async () => {
  const backend = await openScreen('staffmanage');
  let fail: (failure: Error) => void = () => {};
  backend.answers['/core/upload/uploadPic'] = () => new Promise((_, reject) => (fail = reject));
  await tap('周倩(员工)');
  await tap('上传照片');
  await tap('相机');
  await openPage({ name: 'moreSettings' });
  await after(500, () => fail(new ApiFailure('系统繁忙')));
  await tap('确定');
  expect(routes()).toEqual(['moreSettings']);
});

test('nobody is asked about a form that was saved below another page', async () => {
  const backend = await openScreen('Feedback');
  let answer: (saved: null) => void = () => {};
  backend.answers['/b/feedback/add'] = () => new Promise((resolve) => (answer = resolve));
  await type('请填写反馈意见(必填)', '很好用');
  await tap('提交');
  await openPage({ name: 'AuntDetail', id: 10003, needResetRoot: false });
  await after(10, () => answer(null));
  await openPage({ name: 'AuntDetail', id: 10004 });
  expect(routes()).toEqual(['AuntDetail']);
});

test('a form above one that is being saved still asks before it is left', async () => {
  const backend = await openScreen('AddFollowRecord', { clueDetail: { id: 20004 } }, { os: 'ios' });
  backend.answers['/b/clue/createFollow'] = () =>
    new Promise((done) => setTimeout(() => done(null), 30_000));
  await type(/请填写失效原因/, '已用其他家政');
  await tap('保存');
  await push(1, 20003);
  await after(700, () => pageTool.navigate(navigationRef, 'Feedback'));
  await type('请填写反馈意见(必填)', '很好用');
  await tap('返回');
  await tap('确定');
  expect(routes()).toEqual(['EmptyPageHint', 'AddFollowRecord', 'ClueDetails']);
});

test('who goes to another record by himself finds the page begun anew, and a late answer leaves it alone', async () => {
  const backend = await openScreen('OrderDetail', { orderId: 'D202600001' });
  await tap('取消订单');
  await type('请输入取消原因', '客户改期');
  const goTo = (orderId: string) =>
    after(700, () => pageTool.navigate(navigationRef, 'OrderDetail', { orderId }));
  backend.answers[CANCEL] = () => new Promise((done) => setTimeout(() => done(null), 3000));
  await tap('确定取消');
  await goTo('D202600002');
  expect(routes()).toEqual(['EmptyPageHint', 'OrderDetail']);
  expect(screen.queryByDisplayValue('客户改期')).toBeNull();
  await after(5000);
  expect(shown().params).toEqual({ orderId: 'D202600002' });
});

test('who looks from a record at another of its kind finds all as it was on the way back', async () => {
  await openScreen('AddFollowRecord', { clueDetail: { id: 20004 } }, { below: ['Home'] });
  const typed = await fillSomething();
  const openContract = () =>
    after(700, () => pageTool.navigate(navigationRef, 'ContractDetail', { id: 30007 }));
  const other = { clueDetail: { id: 20001 } };
  await openContract();
  await after(700, () => pageTool.navigate(navigationRef, 'AddFollowRecord', other));
  expect(screen.queryByDisplayValue(typed)).toBeNull();
  await openContract();
  expect(routes()).toEqual(['Home', 'AddFollowRecord', 'ContractDetail']);
  await back();
  screen.getByDisplayValue(typed);
});

test('during a send the page from outside is free, and the sender goes on below it', async () => {
  await openScreen('Feedback', undefined, { os: 'ios' });
  await after(100, () => void MessageTips.showLoading('提交中...'));
  await push20004();
  expect(screen.queryByText('提交中...')).toBeNull();
  await back();
  screen.getByText('提交中...');
});

test('whose login has ended signs in again and finds what was typed; anybody else finds `Home`', async () => {
  const { launchStorageKey } = globalValueConfig.storageKey;
  for (const [account, companyId, isBack] of [
    ['13800000001', 'C1001', true],
    ['13800000001', 'C1003', false],
    ['13800000005', 'C1002', false],
  ] as const) {
    const backend = await openScreen(
      'AddFollowRecord',
      { clueDetail: { id: 20004 } },
      { below: ['Home'], os: 'ios' },
    );
    const typed = await fillSomething();
    // The guide was seen long ago.
    await deviceStorage.set(launchStorageKey, 'true');
    await after(2000, () => message.publish('tokenInvalid'));
    expect(shown().name).toBe('Login');
    await push20004();
    expect(shown().name).toBe('Login');
    const user = employees(backend.db).find(({ phone: own }) => own === account);
    Object.assign(user!, { companyId });
    await signIn(account);
    expect(routes()).toEqual(isBack ? ['Home', 'AddFollowRecord'] : ['Home']);
    expect(screen.queryAllByDisplayValue(typed)).toHaveLength(Number(isBack));
  }
});

test.each<[string, RouteName[]]>([
  ['above `Home`', ['Home']],
  ['that the host opened alone', []],
])('Android: a form %s waits below the login, and can then be sent', async (_, below) => {
  const backend = await openScreen('Feedback', undefined, { below });
  const typed = await fillSomething();
  backend.expireLogins();
  await tap('提交', 3000);
  expect(routes()).toEqual([...below, 'Feedback', 'Login']);
  await after(700, pressBack);
  screen.getByText(UNSAVED);
  await tap('取消');
  expect(phone.callsOf('micro.close')).toEqual([]);
  await signIn('13800000001');
  expect(routes()).toEqual([...below, 'Feedback']);
  screen.getByDisplayValue(typed);
  await tap('提交', 3000);
  expect(backend.bodiesTo('/b/feedback/add')).toHaveLength(2);
});

test('a page that the host opened alone leads to the login and back, but not one that needs none', async () => {
  const backend = startPhone('android');
  backend.expireLogins();
  const launch = (initialroute: string) =>
    ({ initialroute, id: 10001, token: phone.token, appConfig: {} }) as LaunchProperties;
  const { unmount } = render(<Root {...launch('Help')} />, { wrapper: RootFrame });
  await after(3000);
  expect(routes()).toEqual(['Help']);
  unmount();
  render(<Root {...launch('AuntDetail')} />, { wrapper: RootFrame });
  await after(3000);
  expect(routes()).toEqual(['AuntDetail', 'Login']);
  await signIn('13800000001');
  expect(routes()).toEqual(['AuntDetail']);
  screen.getByText('王桂兰');
});

test('what an expired login could not read is there once its user has signed in again', async () => {
  const backend = startPhone('ios');
  await deviceStorage.set(globalValueConfig.storageKey.launchStorageKey, 'true');
  saveLoginInfo({ token: phone.token, user: { id: 'E1001' } });
  backend.expireLogins();
  await openScreen('AuntEdit', { id: 10001 }, { backend, below: ['Home'] });
  await after(2000);
  await signIn('13800000001');
  expect(routes()).toEqual(['Home', 'AuntEdit']);
  screen.getByText('求职信息');
  await back();
  screen.getByText('常用功能');
});

test('a message that has started the app is there at once, and opens above `Home`', async () => {
  const backend = startPhone('ios');
  // The host keeps it until it is told that somebody listens.
  phone.answers['VeltoNotification.startReceiveNotification'] = () => tellPush(2, 10001);
  const { properties } = readLaunch('os=ios&token=sample', backend.publicKey);
  render(<Root {...(properties as LaunchProperties)} />, { wrapper: RootFrame });
  await after(700);
  expect(routes()).toEqual(['Home', 'AuntDetail']);
});

test('the way on from a page from outside leaves alone what waits below, and leads back there', async () => {
  await openScreen('ContractAdd', { clueId: 20004 }, { below: ['Home', 'ClueDetails'], os: 'ios' });
  await after(1500);
  const typed = await fillSomething();
  await push(1, 20001);
  await after(700, () => pageTool.navigate(navigationRef, 'ContractAdd', { clueId: 20001 }));
  expect(screen.queryByDisplayValue(typed)).toBeNull();
  await after(700, () => pageTool.navigate(navigationRef, 'ClueDetails', { clueId: 20001 }));
  expect(routes()).toEqual(['Home', 'ClueDetails', 'ContractAdd', 'ClueDetails']);
  await after(700, () => pageTool.navigateByName(navigationRef, 'AuntManage'));
  screen.getByText(UNSAVED);
  await tap('取消');
  await back();
  screen.getByDisplayValue(typed);
});

test('the way back from a résumé that the host has opened leads to the form below it', async () => {
  await openScreen('Feedback', undefined, { below: [] });
  const typed = await fillSomething();
  await openPage({ name: 'AuntDetail', id: 10003, needResetRoot: false });
  await after(700, pressBack);
  expect(phone.callsOf('micro.close')).toEqual([]);
  screen.getByDisplayValue(typed);
});

test('who is asked for a new record, or for another part, does not get what is in front', async () => {
  await openScreen('ClueAdd', { clueId: 20001 });
  await openPage({ name: 'ClueAdd', needResetRoot: false });
  expect(routes()).toEqual(['EmptyPageHint', 'ClueAdd', 'ClueAdd']);
  await openScreen('ExtractingMoneyAccount', undefined, { os: 'ios' });
  await push(16, 3);
  expect(shown().params).toMatchObject({ messageType: 3 });
  // The route's name is no worker's, customer's or user's.
  await openScreen('EmptyPageHint');
  await openPage({ name: 'EditCall' });
  expect(screen.queryByDisplayValue('EditCall')).toBeNull();
});

/** Each screen with its parameters, what the host asks it for next, and whether that is another record. */
const asked: [RouteName, object, object, boolean][] = [
  ['AddFollowRecord', { clueDetail: { id: 20001 } }, { clueDetail: { id: 20004 } }, true],
  ['AdditionalInfo', { orderInfo: { id: 'D1' } }, { orderInfo: { id: 'D2' } }, true],
  ['EmployeeDetail', { employeeInfo: { id: 'E1001' } }, { employeeInfo: {} }, true],
  ['ContractSetup', { organizationType: 1 }, { organizationType: 2 }, true],
  ['ClueManageReceiptAdd', { clueId: 1, operationType: 0 }, { clueId: 1, operationType: 1 }, true],
  ['AuntEdit', { phone: '13810000001' }, { phone: '13810000002' }, true],
  ['ContractDetail', { id: 1 }, { id: '1', shopCode: 'S1001' }, false],
  ['ChoosePostAuth', { powerGroupId: '1' }, { powerGroupId: '2' }, false],
  ['SignRealNameContact', { lqContractId: 'L1' }, { lqContractId: 'L1', contractId: 1 }, false],
];
test.each(asked)('%s with %j is asked for %j', async (route, params, next, isAnother) => {
  await openScreen(route, params as never);
  await openPage({ name: route, ...next, needResetRoot: false });
  expect(routes()).toEqual(['EmptyPageHint', route, ...(isAnother ? [route] : [])]);
});

test('what takes the place of a page from outside is above what waits as well', async () => {
  await openScreen('Feedback');
  await openPage({ name: 'AuntEdit', needResetRoot: false });
  await after(700, () => replaceScreen(navigationRef, 'AuntDetail', { id: 10001 }));
  await after(700, () => pageTool.navigate(navigationRef, 'Feedback'));
  expect(routes()).toEqual(['EmptyPageHint', 'Feedback', 'AuntDetail', 'Feedback']);
});

test('an open list of choices waits as well', async () => {
  await openScreen('AddFlight', { auntId: 10001 }, { os: 'ios' });
  await tap('服务类型');
  await push20004();
  await back();
  await tap('月嫂');
  expect(screen.queryByText('养老护理')).toBeNull();
  screen.getByText('月嫂');
});

test('nobody is listened to, and no film plays, behind a page from outside', async () => {
  await openScreen('ClueDetails', { clueId: 20004 }, { os: 'ios' });
  await tap('按住说话');
  const talk = screen.getAllByLabelText('按住说话').at(-1)!;
  await after(500, () => fireEvent(talk, 'responderGrant', { nativeEvent: { pageY: 0 } }));
  expect(phone.callsOf('AIApi.startSpeechRecognition')).toHaveLength(1);
  await push(5, 'D202600002');
  expect(phone.callsOf('AIApi.stopSpeechRecognition')).toHaveLength(1);

  await openScreen('RecordClassWatch', { url: 'https://example.com/a.mp4' }, { os: 'ios' });
  const films = () =>
    screen
      .UNSAFE_getAllByType(Film)
      .map(({ props: { paused, disableAudioSessionManagement: leavesMicrophone } }) => ({
        paused,
        leavesMicrophone,
      }));
  await tap('播放视频');
  expect(films()).toEqual([{ paused: false, leavesMicrophone: false }]);
  await push20004();
  expect(films()).toEqual([{ paused: true, leavesMicrophone: true }]);
  await back();
  expect(films()).toEqual([{ paused: false, leavesMicrophone: false }]);
  // A single film that leaves the sound alone would do so for the one in front.
  const above = StackActions.push('RecordClassWatch', { url: 'https://example.com/b.mp4' });
  await after(700, () => navigationRef.dispatch(above));
  await tap('播放视频');
  expect(films()).toEqual([
    { paused: true, leavesMicrophone: false },
    { paused: false, leavesMicrophone: false },
  ]);
});

test('the host opens a tab of `Home` in its place, and nothing twice', async () => {
  await openScreen('AuntDetail', { id: 10001 }, { below: ['Home'] });
  await openPage({ name: 'AuntDetail', id: 10001, needResetRoot: false });
  expect(routes()).toEqual(['Home', 'AuntDetail']);
  await openPage({ name: 'AuntManage', needResetRoot: false });
  expect(routes()).toEqual(['Home']);
  screen.getByText('我录入的');
});
