/*
 * Runs the payment by web page against a fake navigation whose focus listeners the test fires
 * itself, in place of the user's return.
 */
import { hostFeedback } from '../../../simulator/phone/hostLoading';
import { startPhone } from '../../../simulator/phone/testPhone';
import { nativeAPI } from '../../published/nativeAPI';

const { pay } = nativeAPI;

test('a payment page is judged once, when the paying screen shows again', async () => {
  startPhone('android');
  const listeners = new Set<() => void>();
  const navigation = {
    navigate: jest.fn(),
    addListener: (_event: string, listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  const onReturn = jest.fn((report: (paid: boolean) => void) => report(false));
  const payment = pay.wxH5Pay(navigation as never, 'https://pay.example.com', onReturn);
  expect(navigation.navigate).toHaveBeenCalledWith('Webview', {
    url: 'https://pay.example.com',
    title: '微信支付',
    type: 'wxpay',
  });
  expect(onReturn).not.toHaveBeenCalled();
  listeners.forEach((focus) => focus());
  // The listener removes itself on the first focus, so a later focus cannot settle the payment
  // again.
  expect(listeners.size).toBe(0);
  // `onReturn` reported false, so the caller gets the failure's `published` object.
  await expect(payment).rejects.toEqual({});
  expect(hostFeedback.toast).toBe('支付失败');
});
