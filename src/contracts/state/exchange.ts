import { dayjs, timeOn } from '../../services/values/dates';
import { isSame } from '../../services/values/isSame';
import type { Id } from '../../services/request/sent';
import type { ParamsOf } from '../../services/navigation/routeGroup';
import { fenToSend, readSum } from '../../services/values/typedNumber';

type Params = NonNullable<ParamsOf<'ExchangeAunt'>>;

/** The new worker and her terms. Sums are yuan as typed, days "YYYY-MM-DD". */
export const newExchange = {
  auntId: '' as Id,
  auntName: '' as string | null | undefined,
  auntSalary: '',
  workDay: 21,
  auntMidFee: '',
  contractMoney: '',
  effectDay: '',
  expireDay: '',
};
export type Exchange = typeof newExchange;

/** Who comes for another stays as long as the contract runs, unless it has run out. */
export const usualEnd = ({ expireTime }: Params) =>
  expireTime && dayjs(expireTime).isAfter(dayjs())
    ? dayjs(expireTime).format('YYYY-MM-DD')
    : undefined;

/** Why the exchange can't be saved yet. */
export function refusalOf(exchange: Exchange, { auntId, isMonthWoman }: Params) {
  const { auntSalary, workDay, effectDay, expireDay } = exchange;
  if (!exchange.auntId) return '请选择服务人员';
  if (isSame(exchange.auntId, auntId)) return '选择的阿姨与此合同中的服务人员是同一个人';
  if (!isMonthWoman) {
    if (!auntSalary.trim()) return '请输入家政员工资';
    if (readSum(auntSalary) === 'unreadable') return '请输入正确的家政员工资';
    if (workDay === 0) return '请选择工作天数';
    if (Number.isNaN(workDay)) return '请输入正确的工作天数';
  }
  if (!effectDay) return '请选择上下户开始时间';
  if (!expireDay) return '请选择上下户结束时间';
  return effectDay > expireDay ? '上下户结束时间必须大于开始时间' : undefined;
}

export function assignmentOf(exchange: Exchange, { contractId = '', isMonthWoman }: Params) {
  const { auntId, auntSalary, workDay, auntMidFee, contractMoney } = exchange;
  return {
    contractId,
    auntId,
    auntMidFee: fenToSend(auntMidFee) ?? 0,
    auntSalary: fenToSend(auntSalary) ?? 0,
    effectTime: timeOn(exchange.effectDay),
    expireTime: timeOn(exchange.expireDay, '23:59:59'),
    workDay,
    ...(isMonthWoman && { contractMoney: fenToSend(contractMoney) ?? ('' as const) }),
  };
}
