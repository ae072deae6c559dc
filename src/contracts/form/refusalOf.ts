import { getAuntCallName } from '../../services/auntCallName';
import { fenFromYuan } from '../../services/money';
import { isEmpty } from '../../services/checks';
import { amountOf, mainAmounts } from './amounts';
import type { ContractDraft } from './contractDraft';

export const isBackwards = ({ period }: ContractDraft) =>
  !!period?.effectTime && !!period.expireTime && period.expireTime < period.effectTime;

/** Why the contract can't be saved yet. */
export function refusalOf(draft: ContractDraft, isWithCustomer: boolean): string | undefined {
  const worker = getAuntCallName();
  const { period, restDays, grentSalaryDay } = draft;
  const auntMidFee = fenFromYuan(draft.auntMidFee);
  const salaryDay = Number(grentSalaryDay ?? 0);

  if (isWithCustomer && isEmpty(draft.customerPhone)) return '请输入手机号';
  if (isWithCustomer && isEmpty(draft.customerName)) return '请输入姓名';
  if (!draft.productId) return '请选择合同类型';
  if (!draft.auntId) return `请选择服务${worker}`;
  if (!period?.effectTime) return '请选择开始时间';
  if (!period.expireTime) return '请选择结束时间';
  if (isBackwards(draft)) return '结束时间必须大于开始时间';
  if (Number.isNaN(auntMidFee)) return `请输入正确的${worker}服务费`;
  if (auntMidFee < 0) return `${worker}服务费不能为负`;
  if (Number.isNaN(Number(restDays ?? 0))) return '请输入正确的休息天数';
  if (Number(restDays) < 0) return '休息天数不能为负';
  if (salaryDay !== 0 && !(salaryDay >= 1 && salaryDay <= 31)) return '工资发放日应在1-31日之间';

  const unread = [...mainAmounts(draft), 'deposit' as const, 'balancePayment' as const].find(
    (field) => Number.isNaN(fenFromYuan(draft[field])),
  );
  return unread && `请输入正确的${amountOf(unread).title}`;
}
