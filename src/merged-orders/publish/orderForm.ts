import type { MapAddress } from '../../kit/map/places';
import type { MergedOrder, MergedOrderForm } from '../records';
import { graphemesOf } from '../../services/graphemes';
import { plainSum } from '../../services/typedNumber';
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

/** What its publisher overwrites; the rest others add to it, or it changes by itself. */
export const writtenIn = ({
  orderState,
  channelList,
  orderType,
  jobRequirements,
  longitude,
  latitude,
  houseNum,
  workDate,
  salaryComment,
}: Partial<MergedOrder>) => ({
  ...{ orderState, channelList, orderType, jobRequirements },
  ...{ longitude, latitude, houseNum, workDate, salaryComment },
});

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
