import { useLoad } from '../../kit/loading/useLoad';
import { isSame } from '../../services/values/isSame';
import { queryPayAccounts } from '../../shared/books/api';
import type { PayAccount } from '../../shared/books/books';

/** The code of a chosen account as it is by now: clients would pay to one that a colleague has replaced. */
export function useCodeOf(account: PayAccount | undefined, isShown: boolean): string | undefined {
  const { value, state } = useLoad(queryPayAccounts, isShown && [], { quiet: true });
  if (!value && state === 'loading') return undefined;
  const newest = value?.dataList?.find(({ payType }) => isSame(payType, account?.payType));
  return (newest ?? account)?.qrcode;
}
