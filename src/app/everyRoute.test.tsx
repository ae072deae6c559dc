import { act, render } from '@testing-library/react-native';
import { PlaceholderScreen } from '../kit/PlaceholderScreen';
import { phone, type PhoneOS } from '../../simulator/phone/phone';
import samples from '../../simulator/phone/routeSamples.json';
import { startPhone } from '../../simulator/phone/testPhone';
import { getRoutes, navigationRef } from '../services/navigationRef';
import { Root } from './Root';
import { navigationScreens } from './screenList';

/*
 * Opens every screen as a host would, on both platforms, over a back end that
 * answers, that has no data and that fails. No screen may throw, write an
 * error or leave a rejection behind.
 */
const launch = {
  token: 'sample',
  currentUserCode: 'E1001',
  shopCode: 'S1001',
  appConfig: { companyId: 'C1001' },
};

const routes = navigationScreens
  .filter(({ component }) => component !== PlaceholderScreen)
  .map(({ name }) => name);

const settle = () => act(() => jest.advanceTimersByTimeAsync(2500));

async function open(os: PhoneOS, state: 'ok' | 'empty' | 'error', route: string) {
  const backend = startPhone(os);
  backend.state = state;
  const params = (samples as Record<string, object>)[route];
  const opening = render(<Root {...launch} initialroute={os === 'android' ? 'EmptyApp' : ''} />);
  await settle();
  act(() => navigationRef.navigate(route, params));
  // Some screens leave again when they cannot load.
  expect(getRoutes().map(({ name }) => name)).toContain(route);
  await settle();
  expect(phone.callsOf('extra.recordError')).toEqual([]);
  opening.unmount();
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe.each(['android', 'ios'] as const)('%s', (os) => {
  describe.each(['ok', 'empty', 'error'] as const)('back end: %s', (state) => {
    test.each(routes)('%s', (route) => open(os, state, route));
  });
});
