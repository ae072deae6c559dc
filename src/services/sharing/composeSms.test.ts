import { AppState, Linking } from 'react-native';
import { hostFeedback } from '../../../simulator/phone/hostLoading';
import { phone, type PhoneOS } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { composeSms } from './composeSms';
import { globalValueConfig } from '../login/globalValueConfig';
import { telTool } from '../publicTool/telTool';

const ADDRESS = 'https://www.example.com/#/resume?auntId=1';
const opened = () => phone.callsOf('link.open').map(([link]) => link);

function start(os: PhoneOS, lack: string[] = []) {
  const backend = startPhone(os, { lack });
  globalValueConfig.token = 'sample';
  backend.answers['/core/shorturl/create'] = ({ body }) => ({
    url: `https://s.cn/${body.url.length}`,
  });
  return backend;
}

test.each([
  ['android', 'sms:?body='],
  ['ios', 'sms:&body='],
] as const)('%s: the text arrives whole, followed by the short link', async (os, beginning) => {
  start(os);
  await composeSms('做饭&打扫\n100%好评 #1 3+1', ADDRESS);
  expect(opened()).toEqual([
    `${beginning}做饭＆打扫\n100％好评 ＃1 3＋1https://s.cn/${ADDRESS.length}`,
  ]);
});

test('nothing opens without a short link', async () => {
  const backend = start('android');
  backend.state = 'error';
  await composeSms('你好', ADDRESS);
  backend.state = 'empty';
  await composeSms('你好', ADDRESS);
  expect(opened()).toEqual([]);
});

test.each(['android', 'ios'] as const)(
  '%s: a phone without a composer is tried all the same',
  async (os) => {
    start(os, ['link.sms']);
    await composeSms('你好', ADDRESS);
    expect(opened()).toHaveLength(1);
    expect(hostFeedback.toast).toBe('您的设备不支持该功能');
  },
);

test.each(['android', 'ios'] as const)(
  '%s: a device that cannot call shows the number',
  async (os) => {
    start(os, ['link.tel']);
    await telTool.call('13800000001');
    const words = '您的设备不支持该功能，请手动拨打 13800000001';
    expect(phone.callsOf('alert')).toEqual([['提示', words, [{ text: '确定' }]]]);
  },
);

test('who cancels the call when an iPhone asks is told nothing', async () => {
  start('ios');
  jest.spyOn(Linking, 'openURL').mockImplementationOnce(async () => {
    jest.mocked(AppState.addEventListener).mock.lastCall![1]('inactive');
    throw new Error('Unable to open URL: tel:13800000001');
  });
  expect(await telTool.call('13800000001')).toBe(false);
  expect(phone.callsOf('alert')).toEqual([]);
});
