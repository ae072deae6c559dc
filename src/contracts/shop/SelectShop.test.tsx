import { screen } from '@testing-library/react-native';
import type { BackendState } from '../../../simulator/backend/server';
import {
  after,
  openScreen,
  tap,
  tapQuickly,
  toasts,
  turnApp,
} from '../../../simulator/phone/openScreen';
import type { ParamsOf } from '../../services/navigation/routeGroup';

const QUERY = '/b/shop/queryList4Pinyin';
const shops = {
  charSet: ['b', 'n'],
  pinyinGroupVoList: [
    { title: 'b', dateList: [{ id: 1, name: '北店' }] },
    {
      title: 'n',
      dateList: [
        { id: 2, name: '南一店' },
        { id: 3, name: '南二店' },
      ],
    },
  ],
};

async function open(params: ParamsOf<'SelectShop'>, state: BackendState = 'ok') {
  const callback = jest.fn();
  const answers = { [QUERY]: () => shops };
  const backend = await openScreen('SelectShop', { ...params, callback }, { state, answers });
  return { backend, callback };
}

const isOn = (title: string) =>
  screen.getByRole('checkbox', { name: new RegExp(title) }).props.accessibilityState.checked;

const answerOf = (...values: number[]) =>
  `[{"shopId":1,"value":${values[0]},"name":"北店"},` +
  `{"shopId":2,"value":${values[1]},"name":"南一店"},` +
  `{"shopId":3,"value":${values[2]},"name":"南二店"}]`;

test('several shops are chosen, one by one and all at once', async () => {
  // Ids come as texts too, and some belong to shops that are gone.
  const { callback } = await open({ params: ['1', 2, 3, 99] });
  expect(['北店', '南一店', '南二店', '全选'].map(isOn)).toEqual([true, true, true, true]);
  await tap('南一店');
  expect(isOn('全选')).toBe(false);
  screen.getByText('确定(2)');
  await tap('全选');
  screen.getByText('确定(3)');
  await tap('全选');
  screen.getByText('确定(0)');
  await tap('南二店');
  await tapQuickly('确定(1)', '确定(1)');
  expect(callback.mock.calls).toEqual([['shopList', answerOf(0, 0, 1)]]);
});

test('a shop that was closed meanwhile is no longer chosen', async () => {
  const { backend } = await open({ params: [] });
  await tap('全选');
  const [north, south] = shops.pinyinGroupVoList;
  const opened = { title: 'n', dateList: [south!.dateList[0]!, { id: 4, name: '南三店' }] };
  backend.answers[QUERY] = () => ({ ...shops, pinyinGroupVoList: [north, opened] });
  await turnApp('background');
  await after(3600_000);
  await turnApp('active');
  screen.getByText('确定(2)');
  expect(isOn('全选')).toBe(false);
});

test('a single choice is handed back at once, also the one made before', async () => {
  const { callback } = await open({ params: [2], config: { mode: 'single' } });
  expect(isOn('南一店')).toBe(true);
  expect(screen.queryByText('全选')).toBeNull();
  await tap('南一店');
  expect(callback.mock.calls).toEqual([['shopList', answerOf(0, 1, 0)]]);
});

test('shops that could not be loaded are not taken for none', async () => {
  const { backend, callback } = await open({ params: [1] }, 'error');
  expect(toasts()).toEqual(['获取门店列表失败！']);
  screen.getByRole('button', { name: '确定(0)', disabled: true });
  await tap('全选');
  backend.state = 'ok';
  await tap('刷新');
  await tap('确定(1)');
  expect(callback.mock.calls).toEqual([['shopList', answerOf(1, 0, 0)]]);
});
