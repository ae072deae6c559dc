/*
 * Drives the shop screens through a simulated phone and backend, and checks both what is shown and
 * which requests were sent. The flows cover adding a shop from the list, editing one after a
 * failed read, and choosing a template; faultOf is also tested by itself.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import {
  after,
  openScreen,
  reachEnd,
  routes,
  tap,
  tapQuickly,
  toasts,
  type,
} from '../../../simulator/phone/openScreen';
import { getAuntCallName } from '../../services/login/auntCallName';
import { getShopInfo } from '../../services/publicTool/shop';
import { faultOf } from './ShopForm';

const ONE = '/b/shop/queryById';
const ADD = '/b/shop/add';
const UPDATE = '/b/shop/update';

test('the shops come page by page, and a new one is added once', async () => {
  const backend = await openScreen('ShopManagger', undefined, { os: 'ios' });
  screen.getByText('共24家门店');
  await reachEnd();
  // One reach of the end asks for one more page, and pages are counted from 0: of the 24 shops the
  // first 20 are now loaded.
  expect(backend.bodiesTo('/b/shop/queryPageList').map(({ pageNum }) => pageNum)).toEqual([0, 1]);
  await tap('新增门店');
  // The form is still empty, so this gives the first of the three toasts expected below and sends
  // nothing.
  await tap('保存');
  await tap('门店类型');
  expect(screen.queryByText('总店')).toBeNull();
  await tap('加盟店');
  await type('请输入门店简称', '城西店');
  await type('请输入客服电话', '0571-0000099');
  await tap('保存');
  await type('请输入详细地址', '城西路 1 号');
  // Two taps in quick succession must lead to a single request, which the one body expected for
  // ADD proves.
  await tapQuickly('保存', '保存');
  expect(toasts()).toEqual(['请选择门店类型', '请选择地址', '保存成功']);
  expect(backend.bodiesTo(ADD)).toEqual([
    { shopType: 3, name: '城西店', tel: '0571-0000099', address: '城西路 1 号' },
  ]);
  await after(1500);
  expect(routes()).toEqual(['EmptyPageHint', 'ShopManagger']);
});

test('a shop that could not be read is not saved, neither anew nor over its last change', async () => {
  const backend = await openScreen(
    'ShopDetail',
    { shopDetail: { id: 'S1001', name: '旧名', shopType: 1, tel: '1', address: '1' } },
    { answers: { [ONE]: () => null } },
  );
  // The read gave nothing, so there is no form, although the route brought a record complete
  // enough to be saved.
  expect(screen.queryByText('保存')).toBeNull();
  delete backend.answers[ONE];
  await tap('刷新');
  // The shop has type 1, the head shop, whose type is not up for choice.
  expect(screen.queryByText('门店类型')).toBeNull();
  await tap('服务员称呼');
  await tap('管家');
  await after(0, () =>
    fireEvent.changeText(screen.getByDisplayValue('安心到家（文三路店）'), '文三店'),
  );
  await tap('保存');
  expect(backend.requestsTo(ADD)).toEqual([]);
  // isGrant was neither passed in the route nor entered, so it can only come from the record read
  // on the second try.
  expect(backend.bodiesTo(UPDATE)).toMatchObject([
    { id: 'S1001', name: '文三店', shopType: 1, isGrant: 0, auntCallName: '管家' },
  ]);
  // The user's own shop.
  expect(getAuntCallName()).toBe('管家');
  expect((await getShopInfo()).name).toBe('文三店');
});

test('a template is chosen for the shop', async () => {
  await openScreen('ShopDetail', { shopCode: 'S1002' });
  await tap('家政员简历模板');
  // Just one template matches the id stored with the shop; the others offer to be used.
  expect(screen.getAllByText('使用中')).toHaveLength(1);
  await tap('查看温馨橙');
  await tap(screen.getAllByLabelText('关闭')[0]!);
  await tap(screen.getAllByText('确定使用')[0]!);
  screen.getByText('温馨橙');
});

test('the first fault of a shop is told', () => {
  const shop = { shopType: 2, name: '店', tel: '1', address: '路' };
  expect(faultOf(shop)).toBeUndefined();
  // Each record lacks one thing more than faultOf has already passed. A telephone of blanks counts
  // as empty, and so does an address of null.
  expect(
    [{}, { shopType: 2 }, { ...shop, tel: ' ' }, { ...shop, address: null }].map(faultOf),
  ).toEqual(['请选择门店类型', '请输入门店简称', '请输入客服电话', '请选择地址']);
});
