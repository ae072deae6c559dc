import { screen } from '@testing-library/react-native';
import { ApiFailure } from '../../../simulator/backend/handlers';
import {
  after,
  openScreen,
  shown,
  tap,
  toasts,
  turnApp,
} from '../../../simulator/phone/openScreen';
import { hostTells } from '../../../simulator/phone/hostTells';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import * as hostViews from '../../services/nativeAPI/hostView';
import { navigationRef } from '../../services/navigation/navigationRef';
import { cellsOf } from './MonthCalendar';

const SIGN = '/b/sign/sign';
const LIST = '/b/sign/queryPageList';

beforeEach(() => jest.setSystemTime(new Date(2026, 4, 20, 9, 30)));

test('a sign-in carries the position, earns points once and counts for its day only', async () => {
  const backend = await openScreen('signInCenter', undefined, { os: 'ios' });
  await after(3000);
  expect(screen.getByText('35')).toBeTruthy();

  backend.answers[SIGN] = () => {
    throw new ApiFailure('不在签到范围内');
  };
  await tap('签到');
  expect(toasts()).toEqual(['不在签到范围内']);
  delete backend.answers[SIGN];
  await tap('签到');
  expect(backend.bodiesTo(SIGN)[1]).toEqual({
    latitude: expect.any(Number),
    longitude: expect.any(Number),
  });
  expect(screen.getByText('5分')).toBeTruthy();
  await tap('5分');
  expect(screen.getByText('40')).toBeTruthy();
  await tap('已签到');
  expect(toasts().at(-1)).toBe('你已签过到');

  // The screen was left open over night.
  jest.setSystemTime(new Date(2026, 4, 21, 9));
  await tap('2026-05-20');
  expect(shown()).toMatchObject({ name: 'SignCalendar', params: { initDate: '2026-05-20' } });
  await after(500, () => navigationRef.goBack());
  await tap('签到');
  expect(backend.bodiesTo(SIGN)).toHaveLength(3);
});

test.each(['ios', 'android'] as const)(
  '%s: a phone that finds itself nowhere signs in without a position',
  async (os) => {
    const backend = startPhone(os);
    phone.failures['geolocation.get'] = '定位失败';
    await openScreen('signInCenter', undefined, { backend });
    await after(5000);
    expect(screen.getByText('未获取到位置，可在手机设置中允许定位')).toBeTruthy();
    await tap('签到');
    expect(backend.bodiesTo(SIGN)).toEqual([{}]);
  },
);

test.each([
  ['granted', [{ latitude: 30.279624, longitude: 120.133106 }]],
  ['denied', [{}]],
])('a map without Google services finds nobody, but the host may: %s', async (access, sent) => {
  const backend = startPhone('android', { lack: ['position'] });
  phone.answers['location.access'] = access;
  const hostView = jest.spyOn(hostViews, 'hostView').mockReturnValue(undefined);
  await openScreen('signInCenter', undefined, { backend });
  await after(6000);
  await tap('签到');
  expect(backend.bodiesTo(SIGN)).toEqual(sent);
  hostView.mockRestore();
});

test('the host’s map looks for the phone once the user lets it, and again at each return', async () => {
  const backend = startPhone('android');
  phone.answers['location.access'] = 'denied';
  const atHome = { latitude: 30.2, longitude: 120.1 };
  let found: typeof atHome | undefined = atHome;
  const comeBack = async () => {
    await turnApp('background');
    await turnApp('active');
    // A young app draws that map after two seconds.
    await after(2000);
  };
  const tellView = jest.spyOn(hostViews, 'tellView').mockImplementation((...[, command]) => {
    const isAllowed = !phone.answers['location.access'];
    const place = found;
    if (command === 'location' && isAllowed && place) {
      setTimeout(() => hostTells('location', place), 600);
    }
    return true;
  });
  await openScreen('signInCenter', undefined, { backend });
  await after(5000);
  await comeBack();
  expect(tellView).toHaveBeenCalledTimes(1);
  delete phone.answers['location.access'];
  await comeBack();
  await after(1000);
  expect(screen.queryByText(/未获取到位置/)).toBeNull();

  // Indoors, after a glance at another app.
  found = undefined;
  await comeBack();
  await tap('签到', 10_000);
  expect(backend.bodiesTo(SIGN)).toEqual([atHome]);

  found = { latitude: 31.9, longitude: 118.8 };
  jest.setSystemTime(new Date(2026, 4, 21, 8));
  await comeBack();
  screen.getByText('08:00');
  await tap('签到', 1000);
  expect(backend.bodiesTo(SIGN)).toEqual([atHome, found]);
  tellView.mockRestore();
});

test.each([
  ['a glance at another app', 5000, true],
  ['a way of some minutes', 4 * 60_000, false],
])('who is not found again after %s', async (_, pause, isStillThere) => {
  const backend = startPhone('android');
  const atHome = { latitude: 30.2, longitude: 120.1 };
  const tellView = jest.spyOn(hostViews, 'tellView').mockReturnValue(true);
  await openScreen('signInCenter', undefined, { backend });
  await after(3000);
  await after(0, () => hostTells('location', atHome));
  await turnApp('background');
  await after(pause);
  await turnApp('active');
  await tap('签到', 12_000);
  expect(backend.bodiesTo(SIGN)).toEqual([isStillThere ? atHome : {}]);
  tellView.mockRestore();
});

test('a sign-in just after midnight counts for the new day', async () => {
  jest.setSystemTime(new Date(2026, 4, 20, 23, 59, 50));
  const backend = await openScreen('signInCenter', undefined, { os: 'ios' });
  await after(20_000);
  await tap('签到');
  expect(screen.getByText('已签到')).toBeTruthy();
  expect(backend.bodiesTo(LIST).at(-1)).toEqual({ date: '2026-05-21 00:00:01' });
});

test('points that could not be read are no zero, and come with the list', async () => {
  const backend = await openScreen('signInCenter', undefined, { state: 'error' });
  expect(screen.getByText('--')).toBeTruthy();
  backend.state = 'ok';
  await tap('刷新');
  expect(screen.getByText('35')).toBeTruthy();
});

test('the calendar loads the chosen day; a failed one does not show another day', async () => {
  const backend = await openScreen('SignCalendar', { initDate: '2026-12-15' });
  await tap('下个月');
  expect(screen.getByText('2027年01月')).toBeTruthy();
  await tap('31');
  expect(backend.bodiesTo(LIST).map(({ date }) => date)).toEqual([
    '2026-12-15 00:00:01',
    '2027-01-01 00:00:01',
    '2027-01-31 00:00:01',
  ]);
  expect(screen.getByText('暂无签到记录')).toBeTruthy();
  backend.state = 'error';
  await tap('30');
  expect(screen.queryByText('暂无签到记录')).toBeNull();
  expect(screen.getByText('刷新')).toBeTruthy();
});

test.each([
  ['2024-02-29', 3, 29],
  ['2026-06-01', 0, 30],
  ['2025-06-30', 6, 30],
])('%s: blanks and days', (date, blanks, days) => {
  const cells = cellsOf(date);
  expect(cells.filter((cell) => !cell)).toHaveLength(blanks);
  expect(cells.slice(blanks)).toHaveLength(days);
  expect(cells.at(-1)).toBe(String(days));
});
