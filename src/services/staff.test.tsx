import { screen } from '@testing-library/react-native';
import { after, openScreen, tap } from '../../simulator/phone/openScreen';
import { phone } from '../../simulator/phone/phone';
import { navigationRef } from './navigation/navigationRef';
import { me } from './login/session';
import { queryMe, saveMe } from './staff';

const RECORD = '/b/employee/query';
const moved = { phone: '13911112222', shopId: 'S1002', shopName: '安心到家（滨江店）' };

/** The manager of the first shop, whom a colleague gives another number and shop while he is signed in. */
async function openChanged(route: string, params?: object) {
  const backend = await openScreen('EmptyPageHint');
  backend.answers[RECORD] = ({ user }) => ({ ...user, ...moved });
  await after(2000, () => navigationRef.navigate(route, params));
  return backend;
}

const decoded = (address: string) =>
  [...address.matchAll(/text_([^,]+)/g)]
    .map(([, text]) =>
      decodeURIComponent(escape(atob(text!.replaceAll('-', '+').replaceAll('_', '/')))),
    )
    .join();

test('a poster carries the number that its teacher has now', async () => {
  await openChanged('RecordClassAdvertising', { id: 7, title: '月嫂班' });
  await tap('保存海报\n到本地');
  const [[saved]] = phone.callsOf('util.saveImageToAlbum') as any;
  expect(decoded(saved.image)).toContain('王老师 13911112222');
});

test('who recommends a service is found by the number that he has now', async () => {
  const backend = await openChanged('CleaningDistribution');
  await tap(screen.getAllByText('分享')[0]!);
  expect(backend.bodiesTo('/b/customer/queryByPhone')).toEqual([{ phone: '13911112222' }]);
});

test('a card leads to the same shop as the code on its poster', async () => {
  const backend = await openChanged('IndependentDemand');
  await tap('分享海报\n到微信');
  const [{ text }] = backend.bodiesTo('/core/qrcode/getQrCodeUrl') as any;
  const [[card]] = phone.callsOf('extra.share') as any;
  expect([text, card.url]).toEqual([
    expect.stringContaining('shopId=S1002'),
    expect.stringContaining('shopId=S1002'),
  ]);
});

test('an answer from before a change takes nothing back', async () => {
  const backend = await openScreen('EmptyPageHint');
  backend.answers[RECORD] = async ({ user }) => {
    const answer = { ...user };
    await new Promise((resolve) => setTimeout(resolve, 300));
    return answer;
  };
  await after(1000, () => {
    void queryMe();
    void saveMe({ name: '王姐' });
  });
  expect(me().name).toBe('王姐');
});
