/*
 * Turns day records into the titles and cell texts of two kinds of table. Browse records give one
 * "calls/messages/views" cell for each entry of `modules`, and `totalOf` adds the same triples
 * over several days. Operate records give one count for each code that `columns` lists under a
 * type. Cells and titles meet only by position, with the date first in both.
 */
import { getAuntCallName } from '../../../services/login/auntCallName';
import { OperateStatisticsModuleEnum, OperateStatisticsTypeEnum } from '../../../services/enums';
import { isSame } from '../../../services/values/isSame';
import { timeTool } from '../../../services/publicTool/timeTool';
import type { BrowseDayRecord, OperateDayRecord } from '../records';

const { RESUME, MICROSITE, ARTICLE } = OperateStatisticsModuleEnum;
const { BROWSE, CALL_PHONE, LOCK_SERVER_PRODUCT, BUY_COMMODITY } = OperateStatisticsTypeEnum;

const dayText = (time?: number | string | null) => timeTool.format(time, 'MM月DD日');

/**
 * The order decides that of the cells in `browseCells`, so it has to agree with the titles written
 * out in `browseTitles`.
 */
const modules = [RESUME, MICROSITE, ARTICLE];
const triple = (counts: number[]) => counts.join('/');

/** Calls, messages and views of one kind of page. */
function countsOf({ operateCountList }: BrowseDayRecord, module: number): number[] {
  const found = operateCountList?.find((counts) => isSame(counts.module, module));
  // A module without an entry, or an entry without a count, gives zeros, so there are three
  // numbers in any case and `totalOf` can add them by position: [1, 0, 5] and [2, 1, 7] become
  // "3/1/12".
  return [found?.callPhoneCount, found?.feedbackCount, found?.browseCount].map((count) =>
    Number(count ?? 0),
  );
}

/** Calls, messages and views of all pages and days together. */
export const totalOf = (days: readonly BrowseDayRecord[]): string =>
  triple(
    days
      .flatMap((day) => modules.map((module) => countsOf(day, module)))
      .reduce((sums, counts) => sums.map((sum, at) => sum + counts[at]!), [0, 0, 0]),
  );

export const browseTitles = () => ['日期', `${getAuntCallName()}简历`, '微网站', '热文推广'];

export const browseCells = (day: BrowseDayRecord): string[] => [
  dayText(day.operateTime),
  ...modules.map((module) => triple(countsOf(day, module))),
];

/** The other kinds of pages: what is counted of them. */
const columns: Record<number, [title: string, code: number][]> = {
  1: [
    ['浏览量', BROWSE],
    ['拨打电话', CALL_PHONE],
    ['点击次数', LOCK_SERVER_PRODUCT],
  ],
  2: [
    ['浏览量', BROWSE],
    ['拨打电话', CALL_PHONE],
  ],
  3: [
    ['浏览量', BROWSE],
    ['点击次数', BUY_COMMODITY],
  ],
};

/**
 * The type must be a key of `columns`, 1 to 3; for another number there is no list to map and the
 * call throws.
 */
export const operateTitles = (type: number) => ['日期', ...columns[type]!.map(([title]) => title)];

export const operateCells = (type: number, { date, numMap }: OperateDayRecord): string[] => [
  dayText(date),
  ...columns[type]!.map(([, code]) => String(numMap?.[code] ?? 0)),
];
