import { isSum } from '../../services/values/checks';
import { graphemesOf } from '../../services/values/graphemes';

const payTypeNames: Record<number, string | undefined> = {
  1: '支付宝支付',
  2: '微信支付',
  3: '银行卡支付',
  4: '现金',
};

export const payTypeName = (payType?: number | null) =>
  payTypeNames[payType ?? 0] ?? '未知支付类型';

interface TypedReceipt {
  payType?: number;
  item: string;
  amount: string;
}

/** The first thing that keeps a typed receipt from being saved. */
export function refusalOf({ payType, item, amount }: TypedReceipt, word: string) {
  if (!payType) return '请选择账户!';
  if (!item) return `请输入${word}款类型`;
  if (graphemesOf(item).length > 6) return `${word}款类型最多输入6个字`;
  if (!amount) return `请输入${word}款金额`;
  return isSum(amount, 2, 6) ? undefined : '金额格式最多支持6位整数+2位小数';
}
