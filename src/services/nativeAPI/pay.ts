import { WebViewActionEnum } from '../enums';
import { callHost } from '../hostCall';
import { MessageTips } from '../MessageTips';
import type { Navigation } from '../navigation';
import { toastOutcome } from './outcome';

export const pay = {
  wxpay: (payInfo: object): Promise<any> =>
    toastOutcome(callHost('pay', 'wxpay', { payInfo: { ...payInfo } }), '支付成功', '支付失败'),

  /**
   * Pays on a web page. The page does not tell how it ended: once the paying
   * screen shows again, `onReturn` finds out and reports it.
   */
  wxH5Pay(
    navigation: Pick<Navigation, 'navigate' | 'addListener'>,
    payUrl: string,
    onReturn: (report: (paid: boolean) => void) => void,
  ): Promise<object> {
    return new Promise((resolve, reject) => {
      const report = (paid: boolean) => {
        MessageTips.showTips(paid ? '支付成功' : '支付失败');
        if (paid) resolve({});
        else reject({});
      };
      const endListening = navigation.addListener('focus', () => {
        endListening();
        onReturn(report);
      });
      navigation.navigate('Webview', {
        url: payUrl,
        title: '微信支付',
        type: WebViewActionEnum.WXPAY,
      });
    });
  },
};
