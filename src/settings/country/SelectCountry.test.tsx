import { fireEvent, screen } from '@testing-library/react-native';
import { after, openScreen } from '../../../simulator/phone/openScreen';
import { countryGroupList, subList } from './countries';

test('every country is listed once, under a letter of the index', () => {
  const entries = countryGroupList.flatMap(({ data }) => data);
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
  const rows = ['阿根廷', '埃及'].map((name) => screen.getByText(name));
  await after(500, () => rows.forEach((row) => fireEvent.press(row)));
  expect(callback.mock.calls).toEqual([['阿根廷']]);
});
