import { screen } from '@testing-library/react-native';
import { after, openScreen, turnApp } from '../../../simulator/phone/openScreen';
import { startPhone } from '../../../simulator/phone/testPhone';

test('who comes back to the app after some minutes is shown how things stand now, after a moment nothing is asked', async () => {
  const backend = await openScreen('ClueDetails', { clueId: 20001 });
  const asked = () => backend.requestsTo('/b/clue/query').length;
  const before = asked();
  await turnApp('background');
  await after(1000);
  await turnApp('active');
  expect(asked()).toBe(before);
  await turnApp('background');
  await after(3600_000);
  await turnApp('active');
  expect(asked()).toBe(before + 1);
});

test('a page whose connection an iPhone has cut meanwhile is there soon after the return', async () => {
  const backend = startPhone('ios');
  const { handle } = backend;
  const cuts: (() => void)[] = [];
  backend.handle = () =>
    new Promise((_, reject) => cuts.push(() => reject(new TypeError('Network request failed'))));
  await openScreen('ContractDetail', { id: 30001 }, { backend });
  await turnApp('background');
  backend.handle = handle;
  await turnApp('active');
  await after(100, () => cuts.forEach((cut) => cut()));
  screen.getByText(/^网络连接异常/);
  await after(1000);
  expect(screen.queryByText(/^网络连接异常/)).toBeNull();
});
