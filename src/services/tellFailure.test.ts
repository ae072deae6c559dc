import { toasts } from '../../simulator/phone/openScreen';
import { startPhone } from '../../simulator/phone/testPhone';
import { ask, change } from './request/request';
import { tellFailure } from './tellFailure';

test('a change without an answer is told as unknown, a question as failed', async () => {
  const backend = startPhone('android');
  backend.state = 'offline';
  await change('/b/shoplibrary/add').catch(tellFailure);
  await ask('/b/shoplibrary/queryPageList').catch(tellFailure);
  expect(toasts()).toEqual(['网络不好，可能已经成功，请先核对', '网络差，请稍后再试。']);
});
