/*
 * Checks that the country table is complete and free of duplicates, and that the screen hands back
 * a single name.
 */
import { screen } from '@testing-library/react-native';
import { openScreen, tapQuickly } from '../../../simulator/phone/openScreen';
import { countryGroupList, subList } from './countries';

test('every country is listed once, under a letter of the index', () => {
  const entries = countryGroupList.flatMap(({ data }) => data);
  // 22 letters: I, Q, U and V have no entries and are left out of the index.
  expect(subList.join('')).toBe('ABCDEFGHJKLMNOPRSTWXYZ');
  expect(entries).toHaveLength(305);
  expect(new Set(entries.map(({ id }) => id)).size).toBe(305);
  expect(new Set(entries.map(({ name }) => name)).size).toBe(305);
  expect(entries).toContainEqual({ id: 218, name: '中国', cinitial: 'Z' });
});

test('a tap hands the name back once', async () => {
  const callback = jest.fn();
  await openScreen('SelectCountry', { name: '阿曼', callback });
  screen.getByRole('button', { name: /阿曼/, selected: true });
  // Two different rows are tapped in quick succession; the second tap must not call back again.
  await tapQuickly('阿根廷', '埃及');
  expect(callback.mock.calls).toEqual([['阿根廷']]);
});
