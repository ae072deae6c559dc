import { Linking, Platform } from 'react-native';
import { settings } from '../../config/settings';
import { WebViewActionEnum } from '../../services/enums';
import { hostOperation } from '../../services/host/hostCall';
import type { Navigation } from '../../services/navigation/navigation';
import { onReturn } from '../../services/navigation/onReturn';
import { pendingOperations } from '../../services/login/pendingOperations';
import { pageTool } from '../../services/publicTool/pageTool';
import { notePayment } from '../../services/request/changes';
import { tellWords } from '../../services/feedback/tellFailure';
import type { PlacedOrder } from './api';
import { isIssued } from './policyTexts';
import { isOldInsurance, type InsuranceOrderRecord } from './records';

const keyOf = (orderNo?: string | null) => ['insurance payment', orderNo];

export const GO_ON_PAYING = '如尚未支付，请到“历史保单”打开该订单继续支付';

/** Keeps the insurer's page with its order, which can be paid nowhere else. */
export function keepPaymentPage({ insuranceOrderBo, insuranceWorkBo }: PlacedOrder): void {
  const { orderNo } = insuranceOrderBo ?? {};
  const page = insuranceWorkBo?.mwebUrl;
  if (orderNo && page) pendingOperations.note(keyOf(orderNo), { page });
}

/** Where an order can still be paid: a policy that is issued has been. */
export const paymentPageOf = (policy: InsuranceOrderRecord): string | undefined =>
  isIssued(policy) ? undefined : pendingOperations.find(keyOf(policy.orderNo))?.page;

/** Nobody tells how the payment has ended: whoever comes back sees the policy as it is then. */
function readAtReturn(next?: () => void): () => void {
  const stop = onReturn(() => {
    stop();
    notePayment();
    next?.();
  });
  return stop;
}

/** The older insurers are paid in WeChat, which wants to know from where. */
export function payInWechat(navigation: Navigation, page: string): void {
  readAtReturn();
  if (Platform.OS === 'android' && hostOperation('util', 'openLink')) {
    pageTool.openNativeH5Page('微信支付', page, [{ key: 'Referer', value: settings.webOrigin }]);
  } else {
    pageTool.openH5Page(navigation, page, '微信支付', undefined, WebViewActionEnum.WXPAY);
  }
}

/** The others are paid in the phone's browser. */
export function payInBrowser(page?: string | null): void {
  const refuse = () => tellWords(`支付页面打开失败，${GO_ON_PAYING}`);
  if (!page) return refuse();
  const stop = readAtReturn(() => tellWords(GO_ON_PAYING));
  Linking.openURL(page).catch(() => {
    stop();
    refuse();
  });
}

export const payOn = (navigation: Navigation, page: string, policy: InsuranceOrderRecord): void =>
  isOldInsurance(policy.dockCompany) ? payInWechat(navigation, page) : payInBrowser(page);
