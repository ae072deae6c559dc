import { Alert } from '../Alert';
import { settings } from '../../../src/config/settings';
import type { HostModule } from '../hostModule';

/** Asks the person at the browser whether to pay; in tests every payment succeeds. */
const confirmPayment = () =>
  new Promise<void>((resolve, reject) =>
    Alert.alert('微信支付', '模拟的付款，不会扣钱', [
      { text: '取消', onPress: () => reject('用户取消支付') },
      { text: '支付', onPress: resolve },
    ]),
  );

/** Milliseconds after which the back end hears of a payment. */
const NOTICE = 5000;

/** WeChat tells the phone at once that an order is paid, and the back end later. */
async function payByWechat({ payInfo }: { payInfo: { prepayid?: string } }) {
  if (typeof document !== 'undefined') await confirmPayment();
  const order = payInfo.prepayid?.slice('wx'.length);
  const tellBackend = () => fetch(`${settings.hosts.api}/sim/pay?orderId=${order}`).catch(() => {});
  if (order) setTimeout(tellBackend, NOTICE);
  return {};
}

export const pay: HostModule<'pay'> = {
  wxpay: { run: payByWechat },
};
