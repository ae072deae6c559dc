import { screen } from '@testing-library/react-native';
import { after, openScreen, shown, tap, toasts, type } from '../../../simulator/phone/openScreen';

const SEARCH = '/b/customeraddress/queryPageListByLikePhone';
const UPDATE = '/b/customeraddress/update';
const PHONE = '请输入联系电话';

test('a client is found by the digits typed, and a failed search says nothing of new ones', async () => {
  const callback = jest.fn();
  const backend = await openScreen('AddLink', { callback });
  await type(PHONE, '13');
  await after(200);
  expect(screen.getByText('新建客户')).toBeTruthy();
  expect(backend.bodiesTo(SEARCH)).toEqual([]);

  backend.state = 'error';
  await type(PHONE, '1390');
  await type(PHONE, '13900000002');
  expect(screen.queryByText('新建客户')).toBeNull();
  await after(500);
  expect(backend.bodiesTo(SEARCH)).toHaveLength(1);
  expect(screen.queryByText('新建客户')).toBeNull();
  backend.state = 'ok';
  await tap('刷新');
  await tap('新建地址');
  expect(callback).toHaveBeenCalledWith(expect.objectContaining({ id: '50002' }));
  expect(shown().name).toBe('EmptyPageHint');
});

test('an edited address keeps street and house in one field', async () => {
  const callback = jest.fn();
  const held = {
    id: 520000,
    phone: '85212345678',
    city: '杭州市',
    address: '文三路',
    houseNumber: '9 号',
  };
  const backend = await openScreen(
    'NewAddress',
    { addressId: 520000, callback },
    { answers: { '/b/customeraddress/query': () => ({ ...held, defaultFlag: 1 }) } },
  );
  await type('请输入联系人姓名', '');
  await tap('保存');
  expect(toasts()).toEqual(['请填写姓名']);
  await type('请输入联系人姓名', '李先生');
  backend.answers[UPDATE] = () => null;
  await tap('保存');
  expect(toasts().at(-1)).toBe('网络不好，可能已经成功，请先核对');
  expect(callback).not.toHaveBeenCalled();
  delete backend.answers[UPDATE];
  await tap('保存');
  expect(backend.bodiesTo(UPDATE).slice(1)).toEqual([
    expect.objectContaining({
      id: 520000,
      name: '李先生',
      address: '文三路9 号',
      phone: '85212345678',
      houseNumber: '',
      defaultFlag: 1,
    }),
  ]);
  expect(callback).toHaveBeenCalledTimes(1);
  expect(shown().name).toBe('EmptyPageHint');
});
