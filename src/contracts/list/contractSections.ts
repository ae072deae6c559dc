import { sectionsBy } from '../../kit/list/sectionsBy';
import { dayjs } from '../../services/values/dates';
import { timeTool } from '../../services/publicTool/timeTool';
import type { ContractRecord } from '../../shared/contract/records';

const MONTH = 'YYYY年MM月';

/**
 * Contracts by the month in which they were entered or, among those that end
 * soon, in which they end. The months stand in the order in which the list first
 * names them: pages come by the time of entry in either case.
 */
export function contractSections(contracts: readonly ContractRecord[], endSoon: boolean) {
  const thisMonth = dayjs().format(MONTH);
  return sectionsBy(contracts, ({ expireTime, addTime }) => {
    const month = timeTool.format(endSoon ? expireTime : addTime, MONTH);
    return `${month === thisMonth ? '本月' : month}${endSoon ? '将到期的合同有' : '新签约的合同有'}`;
  });
}
