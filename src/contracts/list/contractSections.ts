import { dayjs } from '../../services/dates';
import { timeTool } from '../../services/publicTool/timeTool';
import type { ContractRecord } from '../records';

interface ContractSection {
  title: string;
  data: ContractRecord[];
}

const MONTH = 'YYYY年MM月';

/**
 * Contracts by the month in which they were entered or, among those that end
 * soon, in which they end. The months stand in the order in which the list first
 * names them: pages come by the time of entry in either case.
 */
export function contractSections(
  contracts: readonly ContractRecord[],
  endSoon: boolean,
): ContractSection[] {
  const sections = new Map<string, ContractRecord[]>();
  for (const contract of contracts) {
    const month = timeTool.format(endSoon ? contract.expireTime : contract.addTime, MONTH);
    const section = sections.get(month);
    if (section) section.push(contract);
    else sections.set(month, [contract]);
  }
  const thisMonth = dayjs().format(MONTH);
  return [...sections].map(([month, data]) => ({
    title: `${month === thisMonth ? '本月' : month}${endSoon ? '将到期的合同有' : '新签约的合同有'}`,
    data,
  }));
}
