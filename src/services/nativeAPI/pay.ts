import { WebViewActionEnum } from '../enums';
import { Failure } from '../failure';
import { callHost } from '../host/hostCall';
import { MessageTips } from '../feedback/MessageTips';
import type { Navigation } from '../navigation/navigation';
import { needScreen } from '../navigation/otherStack';
import { toastOutcome } from './outcome';

type Payer = Pick<Navigation, 'navigate' | 'addListener'>;

/** Has the user pay on a web page, which does not tell how it ended. Goes on once the paying screen shows again. */
export const openPaymentPage = (navigation: Payer, url: string): Promise<void> =>
  new Promise((resolve) => {
    needScreen(navigation, 'Webview');
    const endListening = navigation.addListener('focus', () => {
      endListening();
      resolve();
    });
    navigation.navigate('Webview', { url, title: '微信支付', type: WebViewActionEnum.WXPAY });
  });

export const pay = {
  wxpay: (payInfo: object): Promise<any> =>
    toastOutcome(callHost('pay', 'wxpay', { payInfo: { ...payInfo } }), '支付成功', '支付失败'),

  /** Pays on a web page; `onReturn` finds out how it ended and reports it. */
  async wxH5Pay(
    navigation: Payer,
    payUrl: string,
    onReturn: (report: (paid: boolean) => void) => void,
  ): Promise<object> {
    await openPaymentPage(navigation, payUrl);
    const isPaid = await new Promise<boolean>(onReturn);
    MessageTips.showTips(isPaid ? '支付成功' : '支付失败');
    if (!isPaid) throw new Failure('', { isTold: true, published: {} });
    return {};
  },
};
