import { hostTells } from '../../simulator/phone/hostTells';
import { phone } from '../../simulator/phone/phone';
import { startPhone } from '../../simulator/phone/testPhone';
import { speech } from './speech';

test('the first event that is no part of a longer text tells what was said', async () => {
  startPhone('ios');
  const text = speech.startSpeechRecognition();
  hostTells('speechRecognition', { resultText: '会', end: false });
  hostTells('speechRecognition', { resultText: '会做饭' });
  hostTells('speechRecognition', { errMsg: '已结束' });
  await expect(text).resolves.toBe('会做饭');
  startPhone('ios', { lack: ['AIApi'] });
  await expect(speech.startSpeechRecognition()).rejects.toBe(
    '当前版本不支持该功能，请升级到最新版本APP',
  );
});

test('who has stopped while the phone asks for the microphone is not heard', async () => {
  startPhone('android');
  let allow = () => {};
  phone.answers['AIApi.startSpeechRecognition'] = () =>
    new Promise<void>((resolve) => (allow = resolve));
  const text = speech.startSpeechRecognition();
  speech.stopSpeechRecognition();
  allow();
  await new Promise(process.nextTick);
  expect(phone.callsOf('AIApi.stopSpeechRecognition')).toHaveLength(2);
  await text;
});
