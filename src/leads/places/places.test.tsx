/*
 * Checks the native place chooser, first its summary text alone, then the whole screen opened
 * against a simulated back end. The screen tests tap captions as a user would and read the result
 * from the texts shown, the toasts or the onSelect mock.
 */
import { screen } from '@testing-library/react-native';
import { openScreen, tap, toasts } from '../../../simulator/phone/openScreen';
import { chosenSummary } from './ClueSelectNativePlace';

/**
 * Shared by the screen tests and cleared before each, so that calls of one do not count in the
 * next.
 */
const onSelect = jest.fn();
beforeEach(() => onSelect.mockClear());

/**
 * Value equals text here, as the summary reads the text alone.
 */
const places = (...names: string[]) => names.map((text) => ({ text, value: text }));

test('the summary shows what fits', () => {
  expect(chosenSummary([])).toBe('暂未选择');
  // Four are chosen and three fit, so the count names all four.
  expect(chosenSummary(places('四川省', '湖南省', '河北省', '山东省'))).toBe(
    '四川省、湖南省、河北省等4个省份',
  );
  expect(chosenSummary([], places('四川省')[0])).toBe('四川省-暂未选择');
});

test('provinces of both groups are handed back in the order of the taps', async () => {
  await openScreen('ClueSelectNativePlace', { onSelect });
  await tap('四川省');
  await tap('河北省');
  expect(screen.getByText('四川省、河北省')).toBeTruthy();
  // Each stands in its own group only.
  expect(screen.getAllByText(/^(四川|河北)省$/)).toHaveLength(2);
  await tap('确定');
  // One call with one argument, the list of names.
  expect(onSelect.mock.calls).toEqual([[['四川省', '河北省']]]);
});

test('cities of one province take the place of provinces', async () => {
  await openScreen('ClueSelectNativePlace', { onSelect }, { os: 'ios' });
  await tap('全选');
  expect(screen.getByText('全不选')).toBeTruthy();
  // Changing the mode after 全选 must also take away the header button.
  await tap('城市');
  expect(screen.queryByText('全不选')).toBeNull();
  await tap('四川省');
  await tap('成都市');
  await tap('绵阳市');
  await tap('确定');
  expect(screen.getByText('四川省-成都市、绵阳市')).toBeTruthy();
});

test('an answer without options says so, and is asked again', async () => {
  const answers = { '/core/auntcommonoption/getCommonOption': () => ({}) };
  const backend = await openScreen('ClueSelectNativePlace', { onSelect }, { answers });
  expect(toasts()).toEqual(['获取筛选数据失败']);
  // Lifts the empty answer, so the tap on 刷新 gets the provinces.
  backend.answers = {};
  await tap('刷新');
  // Throws when the text is absent, so it needs no expect.
  screen.getByText('四川省');
});
