import { settings } from '../../config/settings';
import { SharePlatform } from '../../services/enums';
import { MessageTips } from '../../services/feedback/MessageTips';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { timeTool } from '../../services/publicTool/timeTool';
import type { InsuranceOrderRecord } from './records';

const sharePicture = `${settings.hosts.image}/queloresource/appimage/insurance_share.png`;

/** A shorter text is no address of a document. */
const SHORTEST = 6;
const isAddress = (text?: string | null): text is string => (text?.length ?? 0) >= SHORTEST;

export const invoiceOf = ({ workChildDetailBoList }: InsuranceOrderRecord): string | undefined => {
  const invoice = workChildDetailBoList?.[0]?.invoice;
  return isAddress(invoice) ? invoice : undefined;
};

type CanNavigate = Pick<Navigation, 'navigate'>;

const shareButton = (
  { insurerName, addTime }: InsuranceOrderRecord,
  document: { name: string; title?: string | null; url: string; ready: string },
) => ({
  name: `分享${document.name}`,
  platform: SharePlatform.WEIXIN,
  title: document.title ?? '',
  url: document.url,
  image: sharePicture,
  content: `${insurerName ?? ''}于${timeTool.format(addTime, 'YYYY年M月D日')}${document.ready}`,
});

export function insurancePreviewPolicy(
  navigation: CanNavigate,
  policy: InsuranceOrderRecord,
): void {
  const files = policy.policyPoList?.[0]?.policyBoList ?? [];
  const { policyUrl: url, policyName: title } = files[0] ?? {};
  if (!isAddress(url)) {
    MessageTips.showTips('保单生成中，请稍后再试！');
    return;
  }
  const urls = files.flatMap(({ policyUrl }) => policyUrl || []);
  pageTool.pdfPreview(navigation, urls, '电子保单', [
    shareButton(policy, { name: '电子保单', title, url, ready: '成功投保，保单凭证已出。' }),
  ]);
}

export function electronicInvoicePreview(
  navigation: CanNavigate,
  policy: InsuranceOrderRecord,
): void {
  const url = invoiceOf(policy);
  if (!url) {
    MessageTips.showTips('电子发票生成中，请稍后再试！');
    return;
  }
  const { title } = policy;
  pageTool.pdfPreview(navigation, url, '电子发票', [
    shareButton(policy, { name: '电子发票', title, url, ready: '成功投保，电子发票已出。' }),
  ]);
}
