import { isSame } from '../../services/isSame';
import { stillAs } from '../../services/stillAs';
import { queryCollectionAccounts, saveCollectionAccount } from '../api';
import type { CollectionAccount } from '../records';

const settingsOf = (account: CollectionAccount) => {
  const { payTypeName, isOpen, qrcode, qrcodeIsOpen, applyShopList } = account;
  const shops = (applyShopList ?? []).map(String).sort();
  return [payTypeName, isOpen, qrcode, qrcodeIsOpen, shops].map((each) => String(each ?? ''));
};

/**
 * Stores an account whole. Clients would pay to a code that a colleague has replaced: one that is no
 * longer as the user has `seen` it goes to `see` instead.
 */
export async function storeAccount(
  account: CollectionAccount,
  seen: CollectionAccount,
  see: (now: CollectionAccount) => void,
): Promise<unknown> {
  const { id } = account;
  const query = async () =>
    (await queryCollectionAccounts())?.find((each) => isSame(each.id, id)) ?? seen;
  const tell = (now: CollectionAccount) => {
    see(now);
    return '收款账户已有变化，请核对后再保存';
  };
  if (id) await stillAs(seen, query, settingsOf, tell, account);
  return saveCollectionAccount(account);
}
