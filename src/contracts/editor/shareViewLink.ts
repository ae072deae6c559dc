import { settings } from '../../config/settings';
import { SharePlatform } from '../../services/enums';
import { share } from '../../services/nativeAPI/share';
import type { Id } from '../../services/request/sent';
import { pageAddress } from '../../services/sharing/pageAddress';

const SHARE_PICTURE = '/velto/veltoimg/prod/contract/contractShareImg.png';

function parameterOf(address: string, name: string): string {
  const query = address.split('?').slice(1).join('?');
  const value = new RegExp(`(?:^|&)${name}=([^&]*)`).exec(query)?.[1] ?? '';
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}

/** The address that another person may open: built anew, so that no login goes with it. */
export function viewLinkOf(viewAddress: string, lqContractId?: Id | null): string {
  if (!viewAddress) return '';
  const held = (name: string) => parameterOf(viewAddress, name);
  return pageAddress(viewAddress.split('?')[0]!, {
    contractId: held('contractId'),
    lqContractId: lqContractId || held('lqContractId'),
    templateId: held('templateId'),
    companyId: held('companyId'),
    type: held('type'),
  });
}

/** Sends the contract to its reader in WeChat. */
export const shareViewLink = (title: string, viewAddress: string, lqContractId?: Id | null) =>
  share.shareWebpage(
    SharePlatform.WEIXIN,
    title,
    '30秒完成电子合同签署，同等法律效力省时省力',
    settings.hosts.image + SHARE_PICTURE,
    viewLinkOf(viewAddress, lqContractId),
  );
