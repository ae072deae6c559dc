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

/** WeChat tells the back end that an order is paid. */
async function payByWechat({ payInfo }: { payInfo: { prepayid?: string } }) {
  if (typeof document !== 'undefined') await confirmPayment();
  const order = payInfo.prepayid?.slice('wx'.length);
  if (order) await fetch(`${settings.hosts.api}/sim/pay?orderId=${order}`);
  return {};
}

export const pay: HostModule<'pay'> = {
  wxpay: { run: payByWechat },
};
