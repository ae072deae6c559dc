/*
 * Tests how the business module and a host's own module get along in one bundle. A test typically
 * sets up a phone, starts one or both roots, and then taps, types or presses back. The order of
 * the starts matters, as does a touch, because questions and the back key go to the root in front.
 * `routes()` tells the stack of the business module, and `names()` from `openDetail` that of the
 * other.
 */
import { act, render, screen, type RenderAPI } from '@testing-library/react-native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { AppRegistry, BackHandler } from 'react-native';
import {
  ChoosePickerType,
  DataPicker,
  InlineSwitchBtn,
  MessageTips,
  nativeAPI,
  orderPayAction,
  publicTool,
} from '../../src/published/appKit';
import { ListEmptyView, request, ShareModal, showPicker } from '../../src/published/componentKit';
import { PageTool } from '../../src/published/PageTool';
import { appConfig } from '../../src/config/appConfig';
import { settings } from '../../src/config/settings';
import { SearchBarSelect } from '../../src/kit/condition/SearchBarSelect';
import { globalValueConfig } from '../../src/services/login/globalValueConfig';
import { navigationRef } from '../../src/services/navigation/navigationRef';
import { ask } from '../../src/services/request/request';
import { pressBack } from '../phone/BackHandler';
import { after, routes, tap, toasts, type } from '../phone/openScreen';
import { hostTells } from '../phone/hostTells';
import { phone } from '../phone/phone';
import { startPhone } from '../phone/testPhone';
import { Detail } from './Inspections';
import { startRoot } from './openOther';

/**
 * Starts the business module with the phone's token; unless told otherwise it opens on
 * `moreSettings`, which is why `routes()` is compared with that name below.
 */
const startOwn = (initialroute = 'moreSettings') =>
  startRoot(settings.componentName, { token: phone.token, initialroute });

/**
 * Calls the handler of the first element that has `onTouchStart`, searched from the root down, and
 * throws if there is none.
 */
function touch({ root }: RenderAPI) {
  const [around] = root.findAll(({ props }) => !!props.onTouchStart);
  act(() => around!.props.onTouchStart());
}

test.each(['android', 'ios'] as const)('%s: a form of its own is saved', async (os) => {
  // The phone lacks its own call for tips, so the success message has to be drawn on the page,
  // where `getByText` finds it at the end.
  const backend = startPhone(os, { lack: ['extra.showLoading', 'util.showTips'] });
  backend.answers['/inspection/add'] = () => null;
  await startOwn();
  await startRoot('Inspections');
  await tap('新增巡店');
  await type('请输入门店', '朝阳店');
  // No entry is picked before confirming, so the first of 优, 良, 差 is taken and the body holds
  // `['优']`.
  await tap('请选择评分');
  await tap(os === 'ios' ? '确定' : '确认');
  await tap(/添加标签/);
  await type('请输入', '积水');
  await tap('确定');
  await tap('保存', 200);
  expect(backend.bodiesTo('/inspection/add')).toEqual([
    { shop: '朝阳店', rating: ['优'], faults: ['积水'] },
  ]);
  screen.getByText('保存成功');
  screen.getByText('巡店记录');
});

test('the back key answers a question, and then leads through its own stack alone', async () => {
  // Replaced so that leaving can be counted. Of the four presses below, the first stops at the
  // question, the second goes from the detail to the list, the third to the menu, and only the
  // fourth leaves.
  const leave = jest.spyOn(BackHandler, 'exitApp').mockReturnValue();
  startPhone('android');
  await startOwn();
  await startRoot('Inspections');
  await tap('巡店记录');
  await tap('朝阳店');
  await tap('删除');
  await after(500, pressBack);
  // The press has not closed the question; it waits for one of its buttons.
  screen.getByText('删除朝阳店的记录？');
  await tap('取消');
  await after(500, pressBack);
  screen.getByText('海淀店');
  await after(500, pressBack);
  screen.getByText('新增巡店');
  expect(leave).not.toHaveBeenCalled();
  await after(500, pressBack);
  expect(leave).toHaveBeenCalledTimes(1);
  expect(routes()).toEqual(['moreSettings']);
});

test('the services can show something before anything is drawn', () => {
  // A fresh module registry shows that loading the entry alone fills `drawings`, whatever other
  // tests have rendered before.
  jest.isolateModules(() => {
    require('../../index');
    const { drawings } = require('../../src/services/feedback/drawings');
    expect(drawings).toMatchObject({ showToast: expect.any(Function), kit: expect.any(Object) });
  });
});

test('the host is known also where this module was never opened', async () => {
  startPhone('android');
  Object.assign(globalValueConfig, { defaultHvrPackageName: '', currentEnvAppPackage: '' });
  // Set beforehand so that the check below sees it replaced by the phone's version, though only
  // the other root is started.
  appConfig.appVersion = '1.0.0';
  await startRoot('Inspections');
  expect(appConfig.appVersion).toBe(phone.version);
  await expect(appTool.isZ00001OrHVRPackage('com.example.own')).resolves.toBe(true);
});

test("the toolkit's own root is none that could be in front", async () => {
  // React Native registers `LogBox` itself. `toJSON` is null only when no host element is drawn,
  // so nothing may be laid around it either.
  expect((await startRoot('LogBox')).toJSON()).toBeNull();
});

test('what a root asks while it is mounted stands above it', async () => {
  startPhone('ios');
  const own = await startOwn();
  AppRegistry.registerComponent('Asking', () => () => {
    // A layout effect runs within the commit that mounts the root, so the question comes before
    // passive effects have run. It must still land in this root and not in the one started
    // earlier.
    useLayoutEffect(() => MessageTips.showNormalAlertTips({ title: '继续上次的巡店？' }), []);
    return null;
  });
  const other = await startRoot('Asking');
  other.getByText('继续上次的巡店？');
  expect(own.queryByText('继续上次的巡店？')).toBeNull();
});

test('the client hands on what came', async () => {
  const answer = { hidePhone: 0, phoneFee: 1500, list: ['甲', null, '乙'] };
  const backend = startPhone('android');
  backend.answers['/inspection/query'] = () => answer;
  // The published client gives back the answer as it came, even the null within the list, whereas
  // `ask` changes the same answer.
  expect(await request.post('/inspection/query')).toEqual(answer);
  expect(await ask('/inspection/query')).not.toEqual(answer);
});

test('what the user touches is before him, whatever was loaded since', async () => {
  startPhone('android');
  const other = await startRoot('Inspections');
  await startOwn();
  // The business module was started last and would be in front, but the touch brings the first
  // root back there.
  touch(other);
  await after(500, () => MessageTips.showNormalAlertTips({ title: '删除？' }));
  other.getByText('删除？');
  // `screen` stands for the latest render, here that of the business module.
  expect(screen.queryByText('删除？')).toBeNull();
});

test('what the host asks of a form below another module is asked above the form', async () => {
  startPhone('android');
  const own = await startOwn('Feedback');
  // Gives the form something unsaved, which the host's call to open a page then has to ask about.
  await type('请填写反馈意见(必填)', '很好用');
  await startRoot('Inspections');
  await after(500, () => hostTells('openPage', { name: 'EmptyPageHint' }));
  own.getByText(/尚未保存/);
});

test('the back key leaves a stack alone that another module covers', async () => {
  startPhone('android');
  const other = await startRoot('Inspections');
  await tap('巡店记录');
  await startOwn();
  // A second route gives this stack something to go back from, so a press that reached it by
  // mistake would show in `routes()`.
  await after(500, () => pageTool.navigate(navigationRef, 'setting'));
  touch(other);
  await after(500, pressBack);
  other.getByText('新增巡店');
  expect(routes()).toEqual(['moreSettings', 'setting']);
});

test('the back key closes a panel before a stack that was drawn late goes back', async () => {
  startPhone('android');
  const goBack = jest.fn(() => true);
  // Returning true claims the press and ends the search through the listeners, so if this were
  // asked first the panel would stay open.
  AppRegistry.registerComponent('Late', () => () => {
    const [isDrawn, setDrawn] = useState(false);
    // The first run only sets the timer. Once it fires, the effect runs again and registers the
    // listener, whose `remove` serves as the cleanup.
    useEffect(() => {
      if (isDrawn) return BackHandler.addEventListener('hardwareBackPress', goBack).remove;
      const timer = setTimeout(() => setDrawn(true), 100);
      return () => clearTimeout(timer);
    }, [isDrawn]);
    const conditions = [{ name: '排序', items: [{ text: '最近', value: 1 }] }];
    return (
      isDrawn && <SearchBarSelect usedAndroidNative={false} searchConditionItemData={conditions} />
    );
  });
  await startRoot('Late');
  await tap('排序');
  await after(500, pressBack);
  expect(screen.queryByText('最近')).toBeNull();
  expect(goBack).not.toHaveBeenCalled();
});

/** Its list and a detail above, and the handle of that. */
async function openDetail(os: 'android' | 'ios') {
  const backend = startPhone(os, { package: 'default' });
  await startOwn();
  await startRoot('Inspections');
  await tap('巡店记录');
  await tap('朝阳店');
  // The screen's own `navigation` is taken from its rendered props, which is what `Detail` is
  // exported for. `names` reads the state anew at each call, so it also shows later changes.
  const { navigation } = screen.UNSAFE_getByType(Detail).props;
  const names = () => navigation.getState().routes.map(({ name }: { name: string }) => name);
  return { backend, navigation, names };
}

/**
 * Tests above use these too, which works because their bodies run only after the whole file has
 * been evaluated.
 */
const { appTool, pageTool } = publicTool;

test.each(['List', 'Home'])('`%s` is brought back in its own stack', async (name) => {
  const { navigation, names } = await openDetail('android');
  expect(names()).toEqual(['Home', 'List', 'Detail']);
  await after(500, () => pageTool.navigate(navigation, name));
  // What remains must be a beginning of the old stack: two names for `List`, one for `Home`.
  // Pushing a second `List` would make four names, and the comparison would fail.
  expect(names()).toEqual(['Home', 'List', 'Detail'].slice(0, names().length));
  expect(names().at(-1)).toBe(name);
  expect(routes()).toEqual(['moreSettings']);
});

const REFUSED = '此处无法打开该页面';

test('what needs a screen that its stack lacks is refused before anything is ordered', async () => {
  const { backend, navigation, names } = await openDetail('ios');
  const asked = jest.fn();
  globalValueConfig.shopInfo = { id: 'S1001', packageName: 'com.example.own' };
  // These three return promises and refuse by rejecting, without a toast and before an order is
  // requested.
  await expect(orderPayAction(navigation, 5)).rejects.toBe(REFUSED);
  await expect(nativeAPI.pay.wxH5Pay(navigation, 'https://a.com', asked)).rejects.toBe(REFUSED);
  await expect(appTool.signature(navigation, {})).rejects.toBe(REFUSED);
  expect(backend.requestsTo('/core/pay/buildOrder')).toEqual([]);
  expect(toasts()).toEqual([]);
  pageTool.pdfPreview(navigation, 'https://a.com/a.pdf');
  pageTool.openH5Page(navigation, 'https://a.com');
  await pageTool.openServerPage(navigation);
  pageTool.navigate(navigation, 'workSpace');
  // One toast for each of the four calls above, which do not reject but tell the user; the stack
  // stays as it was.
  expect(toasts()).toEqual(Array(4).fill(REFUSED));
  expect(names()).toEqual(['Home', 'List', 'Detail']);
});

test('its header is coloured as one of this module, with the way back', async () => {
  const { navigation, names } = await openDetail('android');
  // Forgets the calls made while the screens opened, so that only the colouring is compared.
  phone.calls = [];
  await after(500, () => PageTool.setNavigatorBgColor(navigation, 'navy', 'white'));
  expect(phone.callsOf('util.setTitleBarBgColor')).toEqual([[{ color: 'navy' }]]);
  await tap('返回');
  expect(names()).toEqual(['Home', 'List']);
});

test('what nobody wants to hear of is not told, and null counts as missing', async () => {
  startPhone('ios');
  // The handlers are left out and nulls passed on purpose. There is no expectation, since the test
  // fails as soon as something throws.
  render(
    <>
      <DataPicker labelText="评分" placeholder="请选择评分" />
      <InlineSwitchBtn desc={null} />
      <ListEmptyView noDataButtons={null} />
      <ShareModal visible source={null} />
    </>,
  );
  await tap('请选择评分');
  startPhone('android');
  nativeAPI.component.showChoosePicker(ChoosePickerType.SELECT_MENU, { menuItems: [] });
  nativeAPI.native_action.openNative('SelectNation', {});
  await after(500);
});

const { showSelectList, showSelectMenu } = publicTool.componentTool;

// The first entry fills the `%s` of the title. `null!` only quiets the type checker; at run time
// null is passed.
test.each([
  ['question', () => MessageTips.showNormalAlertTips({ buttons: null })],
  ['card', () => MessageTips.showAlertTips({ buttons: null })],
  ['list', () => showSelectList({ dataSource: null! })],
  ['menu', () => showSelectMenu({ menuItems: null!, offsetX: 0, offsetY: 0 })],
  ['picker', () => showPicker({ pickerData: null! })],
])('a %s whose entries have not come yet ends no page', async (_, show) => {
  startPhone('ios');
  await startRoot('Inspections');
  await after(500, show);
  // An open panel may hide the page from accessibility queries, so hidden elements count: the page
  // only has to be still mounted.
  screen.getByText('新增巡店', { includeHiddenElements: true });
});
