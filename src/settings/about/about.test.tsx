import { act, screen } from '@testing-library/react-native';
import { after, openScreen, shown, tap, toasts, type } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { appConfig } from '../../config/appConfig';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { navigationRef } from '../../services/navigation/navigationRef';

const parts = ['扫码下载HomveraAPP', '版本更新', '帮助', '意见反馈', '隐私政策', 'TorvinHomvera'];

test.each([
  ['the product', {}, {}, {}, parts],
  ['another host', { package: 'default' }, {}, {}, ['版本更新', '意见反馈']],
  [
    'the edition for customers',
    {},
    { appConfigName: 'quelo_hvr_plokz' },
    {},
    ['帮助', '意见反馈', '隐私政策'],
  ],
  ['a review', {}, {}, { iosReview: true }, parts.filter((part) => part !== '版本更新')],
] as const)('what %s tells about the app', async (_, host, config, values, expected) => {
  const backend = startPhone('android', host);
  await openScreen('EmptyPageHint', undefined, { backend });
  Object.assign(appConfig, config);
  Object.assign(globalValueConfig, values);
  await after(500, () => navigationRef.navigate('moreSettings'));
  expect(parts.filter((part) => screen.queryByText(part))).toEqual(expected);
});

test('feedback needs a text, which a failure keeps', async () => {
  const backend = await openScreen('Feedback');
  await tap('提交');
  await type('请填写反馈意见(必填)', '希望可以导出报表');
  backend.state = 'error';
  await tap('提交');
  screen.getByDisplayValue('希望可以导出报表');
  backend.state = 'ok';
  await tap('提交');
  expect(toasts()).toEqual(['意见反馈不能为空！', '系统繁忙，请稍后再试', '操作成功！']);
  expect(backend.bodiesTo('/b/feedback/add')[1]).toEqual({ content: '希望可以导出报表', type: 1 });
  expect(shown().name).toBe('EmptyPageHint');
});

test('what got no answer is sent again only after a question, corrected or from a form opened anew', async () => {
  const backend = await openScreen('Feedback');
  const send = async (text: string) => {
    await type('请填写反馈意见(必填)', text);
    await tap('提交');
  };
  const asks = () => !!screen.queryByText(/^上次提交可能已经成功/);
  backend.state = 'lost';
  await send('导出报表');
  expect(toasts()).toEqual(['网络不好，可能已经成功，请先核对']);
  backend.state = 'ok';
  await send('导出报表！');
  expect(asks()).toBe(true);
  await openScreen('Feedback', undefined, { backend });
  await send('导出报表');
  expect(asks()).toBe(true);
  await tap('取消');
  await send('导出合同');
  expect(backend.bodiesTo('/b/feedback/add')).toEqual([{ content: '导出合同', type: 1 }]);
});

test('the help centre is left from its lists alone, and shares what its page names', async () => {
  await openScreen('helpCenter', undefined, { os: 'ios' });
  const web = () => screen.getByTestId('web-view');
  const walkTo = (url: string) =>
    act(() => web().props.onNavigationStateChange({ url, canGoBack: true, title: '' }));
  const answer = (data: string) => act(() => web().props.onMessage({ nativeEvent: { data } }));
  answer('hello');
  answer(
    JSON.stringify(JSON.stringify({ platform: 'WEIXIN', title: '帮助', url: 'https://a.cn' })),
  );
  await after(100);
  expect(phone.callsOf('extra.share')).toMatchObject([[{ platform: 'WEIXIN', title: '帮助' }]]);

  walkTo('https://image.example.com/#/pages/detail');
  await tap('返回');
  expect(phone.callsOf('webview.goBack')).toHaveLength(1);
  walkTo('https://image.example.com/#/pages/list/list');
  await tap('返回');
  expect(shown().name).toBe('EmptyPageHint');
});
