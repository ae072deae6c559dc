import { isSame } from '../../../services/values/isSame';
import type { ContractStateCount } from '../records';

/** Stands for all contracts that are new in the period, whatever their state by now. */
export const NEW_CONTRACTS = -1;

const labels: Record<string, string> = {
  [NEW_CONTRACTS]: '新签约合同：',
  0: '已签约：',
  1: '服务中：',
  2: '已失效：',
  3: '暂停中：',
  4: '已完成：',
};
const MOST_NAMES = 10;

/** The back end puts the new contracts last. */
export function newOnesFirst(entries: ContractStateCount[]): ContractStateCount[] {
  const last = entries.at(-1);
  return last && isSame(last.state, NEW_CONTRACTS) ? [last, ...entries.slice(0, -1)] : entries;
}

/** "服务中：2个，客户名单（李女士,张先生2人）。" */
export function contractLine({ state, count, dictionaryList }: ContractStateCount): string {
  const customers = dictionaryList ?? [];
  const names = customers.slice(0, MOST_NAMES).flatMap(({ name }) => name || []);
  const more = customers.length < MOST_NAMES ? '' : '等';
  const list = names.length ? `，客户名单（${names.join(',')}${more}${count ?? 0}人）` : '';
  return `${labels[String(state)] ?? ''}${count ?? 0}个${list}。`;
}
