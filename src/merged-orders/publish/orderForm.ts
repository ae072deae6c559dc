import type { MapAddress } from '../../kit/map/places';
import type { MergedOrder, MergedOrderForm } from '../records';
import { graphemesOf } from '../../services/values/graphemes';
import { joined } from '../../services/values/joined';
import { isContested } from '../../services/values/mergedRecord';
import { plainSum } from '../../services/values/typedNumber';
import type { OrderDictEntry } from '../../shared/merged-order/api';

export const MOST_SIGNS = 200;

/** The requirements with a stock phrase put behind them, or nothing where it would be too long. */
export function withPhrase(text: string, phrase: string): string | undefined {
  const joined = [text, phrase]
    .filter(Boolean)
    .join(',')
    .replace(/[^\S\n\r\t]/g, '');
  return graphemesOf(joined).length > MOST_SIGNS ? undefined : joined;
}

const placeNow = ({ address, houseNum }: MergedOrder) =>
  `工作地点改为“${joined([address, houseNum], '')}”`;

/** What its publisher overwrites, and what he is told of it. The rest others add to it, or it changes by itself. */
const written: { [Name in keyof MergedOrder]?: (now: MergedOrder) => string } = {
  orderType: (now) => `工作类型改为“${now.orderTypeComment ?? ''}”`,
  jobRequirements: (now) => `工作要求改为“${now.jobRequirements ?? ''}”`,
  longitude: placeNow,
  latitude: placeNow,
  houseNum: placeNow,
  workDate: (now) => `用工时间改为“${now.workDate ?? ''}”`,
  salaryComment: (now) => `工资范围改为“${now.salaryComment ?? ''}”`,
};

/** What a colleague has changed as well, in words for the user. */
export function contestedIn(
  base: MergedOrder | undefined,
  mine: MergedOrderForm,
  now: MergedOrder,
): string {
  const names = Object.keys(written) as (keyof MergedOrder)[];
  const contested = names.filter((name) => isContested(base?.[name], mine[name], now[name]));
  return [...new Set(contested.map((name) => written[name]!(now)))].join('，');
}

/** What is wrong with the order, the first thing only. */
export function missingIn(order: MergedOrderForm): string | undefined {
  if (!Number(order.orderType)) return '请选择工作类型～';
  if (!order.jobRequirements) return '请输入工作要求～';
  if (!Number(order.latitude)) return '请选择工作地点~';
  if (!order.workDate) return '请选择用工时间~';
  if (!order.salaryDesc && !order.salaryComment) return '请选择工资范围~';
  return undefined;
}

/** One of the offered salaries, or a typed amount; nothing where it is neither. */
export function salaryOf(
  text: string,
  salaries: readonly OrderDictEntry[],
): Pick<MergedOrderForm, 'salaryComment' | 'salaryDesc'> | undefined {
  const offered = salaries.find(({ value }) => value === text);
  if (offered) return { salaryDesc: offered.key, salaryComment: text };
  const amount = plainSum(text, '元/月');
  return /^(0|[1-9]\d*)$/.test(amount) ? { salaryComment: amount } : undefined;
}

/** All that the map tells travels with the order, which keeps its own id. */
export const withPlace = (order: MergedOrderForm, place: MapAddress): MergedOrderForm => ({
  ...order,
  ...place,
  id: order.id,
  address: place.title,
  houseNum: place.address,
});
