import { fireEvent, screen } from '@testing-library/react-native';
import { startPhone } from '../../../simulator/phone/testPhone';
import { after, openStack, tap, toasts } from '../../home/account/testStack';
import { initialConfig } from '../../services/request/defaultConfig';
import { RouterStackScreen_ClueManage } from '../screens';
import { chosenSummary } from './ClueSelectNativePlace';

const onSelect = jest.fn();
const open = () =>
  openStack('ClueSelectNativePlace', { onSelect }, RouterStackScreen_ClueManage, []);

beforeEach(() => {
  jest.useFakeTimers();
  onSelect.mockClear();
});
afterEach(() => jest.useRealTimers());

const places = (...names: string[]) => names.map((text) => ({ text, value: text }));

test('the summary shows what fits', () => {
  expect(chosenSummary([])).toBe('暂未选择');
  expect(chosenSummary(places('四川省', '湖南省', '河北省', '山东省'))).toBe(
    '四川省、湖南省、河北省等4个省份',
  );
  expect(chosenSummary([], places('四川省')[0])).toBe('四川省-暂未选择');
});

test('provinces of both groups are handed back in the order of the taps', async () => {
  startPhone('android', { token: 'sample' });
  await open();
  await tap('四川省');
  await tap('河北省');
  expect(screen.getByText('四川省、河北省')).toBeTruthy();
  await tap('确定');
  expect(onSelect.mock.calls).toEqual([[['四川省', '河北省']]]);
});

test('cities of one province take the place of provinces', async () => {
  startPhone('ios');
  initialConfig({ defaultReqHeader: { Authorization: 'sample' } });
  await open();
  await tap('全选');
  expect(screen.getByText('全不选')).toBeTruthy();
  await tap('城市');
  expect(screen.queryByText('全不选')).toBeNull();
  await tap('四川省');
  await tap('成都市');
  await tap('绵阳市');
  const [, sheetButton] = screen.getAllByText('确定');
  await after(500, () => fireEvent.press(sheetButton!));
  expect(screen.getByText('四川省-成都市、绵阳市')).toBeTruthy();
});

test('an answer without options says so', async () => {
  const backend = startPhone('android', { token: 'sample' });
  backend.answers['/core/auntcommonoption/getCommonOption'] = () => ({});
  await open();
  expect(toasts()).toEqual(['获取筛选数据失败']);
});
