import { after, openScreen, turnApp } from '../../../simulator/phone/openScreen';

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
