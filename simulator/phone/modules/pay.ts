import { Alert } from '../Alert';
import type { HostModule } from '../hostModule';

/** Asks the person at the browser whether to pay; in tests every payment succeeds. */
const confirmPayment = () =>
  new Promise((resolve, reject) =>
    Alert.alert('微信支付', '模拟的付款，不会扣钱', [
      { text: '取消', onPress: () => reject('用户取消支付') },
      { text: '支付', onPress: () => resolve({}) },
    ]),
  );

export const pay: HostModule = {
  wxpay: { run: () => (typeof document === 'undefined' ? {} : confirmPayment()) },
};
