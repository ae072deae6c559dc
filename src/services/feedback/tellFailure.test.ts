import { screen } from '@testing-library/react-native';
import { after, openScreen, tap, toasts } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { beginLogin } from '../login/session';
import { ask, change } from '../request/request';
import { tellFailure, tellWords } from './tellFailure';

test('a change without an answer is told as unknown, a question as failed', async () => {
  const backend = startPhone('android');
  beginLogin({ token: phone.token, userInfo: { id: 'E1001' } });
  backend.state = 'offline';
  await change('/b/shoplibrary/add').catch(tellFailure);
  await ask('/b/shoplibrary/queryPageList').catch(tellFailure);
  expect(toasts()).toEqual(['网络不好，可能已经成功，请先核对', '网络差，请稍后再试。']);
});

test('what is too long for a toast stays until it was read', async () => {
  await openScreen('EmptyPageHint');
  const words = `同事刚刚把备注改为“${'客户要求'.repeat(40)}”`;
  await after(10_000, () => tellWords(words));
  expect(toasts()).toEqual([]);
  screen.getByText(words);
  await tap('我知道了');
  expect(screen.queryByText(words)).toBeNull();
});
