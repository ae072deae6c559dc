import { fireEvent, screen } from '@testing-library/react-native';
import { after, openScreen, pull, tap, type } from '../../../simulator/phone/openScreen';
import { deviceStorage } from '../../services/login/deviceStorage';

const SEARCH = '/b/aunt/searchByPhoneAndName';
const HINT = '请输入姓名或手机号';

async function search(text: string, ms = 500) {
  await type(HINT, text);
  await after(ms, () => fireEvent(screen.getByPlaceholderText(HINT), 'submitEditing'));
}

test('submitted terms are kept once each, in their order, and can be searched again', async () => {
  const backend = await openScreen('AuntSearch');
  const asked = () => backend.bodiesTo(SEARCH).map(({ phoneAndName }) => phoneAndName);
  screen.getByText('暂无历史搜索');
  await type(HINT, '王');
  await tap('取消');
  screen.getByText('暂无历史搜索');
  expect(screen.getByPlaceholderText(HINT)).toHaveProp('value', '王');

  await search('张');
  await search('138');
  await search('138');
  await search('张');
  expect(asked()).toEqual(['张', '138', '138', '张']);
  expect(await deviceStorage.get('SearchHistoryAunt')).toBe('张,138');

  await openScreen('AuntSearch', undefined, { backend });
  await tap('138');
  expect(asked().at(-1)).toBe('138');
  expect(screen.getAllByText('打电话').length).toBeGreaterThan(0);

  await openScreen('AuntSearch', undefined, { backend });
  await tap('清除历史记录');
  screen.getByText('暂无历史搜索');
  expect(screen.queryByText('清除历史记录')).toBeNull();
  expect(await deviceStorage.get('SearchHistoryAunt')).toBeNull();
});

test('the newest search wins, also when it is none', async () => {
  const backend = await openScreen('AuntSearch', undefined, { state: 'error' });
  await search('王');
  screen.getByText('刷新');

  backend.state = 'slow';
  await search('张', 100);
  backend.state = 'ok';
  await search('李没有这个人');
  screen.getByText('未搜索到相关家政员信息');
  await after(4000);
  screen.getByText('未搜索到相关家政员信息');

  backend.state = 'slow';
  await search('张', 100);
  await tap('取消');
  await after(4000);
  expect(screen.getByPlaceholderText(HINT)).toHaveProp('value', '');
  screen.getByText('未搜索到相关家政员信息');
  const asked = backend.requestsTo(SEARCH).length;
  backend.state = 'ok';
  await pull();
  expect(backend.requestsTo(SEARCH)).toHaveLength(asked);
});
