import { openScreen, tap } from '../../simulator/phone/openScreen';
import { phone } from '../../simulator/phone/phone';

test("the Android host's title bar follows the screen that is shown", async () => {
  const color = () => phone.callsOf('util.setTitleBarBgColor').at(-1);
  await openScreen('AuntDetail', { id: 10001 }, { below: ['Home', 'AuntChangeHistory'] });
  expect(color()).toEqual([{ color: '#3271F6' }]);
  await tap('返回');
  expect(color()).toEqual([{ color: '#FFFFFF' }]);
  await tap('返回');
  for (const [tab, shown] of [
    ['客户', '#FFFFFF'],
    ['家政员', '#3271F6'],
    ['保洁', '#FFFFFF'],
  ]) {
    await tap(tab!);
    expect(color()).toEqual([{ color: shown }]);
  }
});
