import { getAuntCallName } from '../../services/login/auntCallName';
import { isEmpty } from '../../services/values/checks';
import { readCount, readSum } from '../../services/values/typedNumber';
import type { ContractDraft } from './contractDraft';

/** Why the contract can't be saved yet. */
export function refusalOf(draft: ContractDraft, isWithCustomer: boolean): string | undefined {
  const { period } = draft;
  const salaryDay = readCount(draft.grentSalaryDay) ?? 0;

  if (isWithCustomer && isEmpty(draft.customerPhone)) return '请输入手机号';
  if (isWithCustomer && isEmpty(draft.customerName)) return '请输入姓名';
  if (!draft.productId) return '请选择合同类型';
  if (!draft.auntId) return `请选择服务${getAuntCallName()}`;
  if (!period?.effectTime) return '请选择开始时间';
  if (!period.expireTime) return '请选择结束时间';
  if (period.expireTime < period.effectTime) return '结束时间必须大于开始时间';
  if (Number.isNaN(draft.workDay)) return '请输入正确的工作天数';
  // Its box tells what is wrong with the fee, and before that nothing is said of the days.
  if (readSum(draft.auntMidFee) === 'unreadable') return undefined;
  if (readCount(draft.restDays) === 'unreadable') return '请输入正确的休息天数';
  return salaryDay === 'unreadable' || salaryDay > 31 ? '工资发放日应在1-31日之间' : undefined;
}
