import { screen } from '@testing-library/react-native';
import { startPhone } from '../../../simulator/phone/testPhone';
import { openStack, tap } from '../../home/account/testStack';
import { RouterStackScreen_Setting } from '../screens';
import { countryGroupList, subList } from './countries';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('every country is listed once, under a letter of the index', () => {
  const entries = countryGroupList.flatMap(({ data }) => data);
  expect(subList.join('')).toBe('ABCDEFGHJKLMNOPRSTWXYZ');
  expect(entries).toHaveLength(305);
  expect(new Set(entries.map(({ id }) => id)).size).toBe(305);
  expect(new Set(entries.map(({ name }) => name)).size).toBe(305);
  expect(entries).toContainEqual({ id: 218, name: '中国', cinitial: 'Z' });
});

test('a tap hands the name back once', async () => {
  startPhone('android');
  const callback = jest.fn();
  const table = RouterStackScreen_Setting.filter(({ name }) => name === 'SelectCountry');
  await openStack('SelectCountry', { name: '阿曼', callback }, table, []);
  screen.getByRole('button', { name: /阿曼/, selected: true });
  await tap('阿根廷', 0);
  await tap('埃及');
  expect(callback.mock.calls).toEqual([['阿根廷']]);
});
