/*
 * Asks several endpoints of one simulated backend for the same span, from monthsAgo(0) up to now,
 * and checks that their figures agree. The tile asked with timeType 3 is the yardstick for the
 * staff rows, the list totals and the daily visits. The contract figures by state are then
 * compared with each other, without a period.
 */
import { ask } from './askBackend';
import { monthsAgo } from './sample';
import { createBackend } from './server';

type Counts = Record<string, number>;

test('every statistic counts the same records', async () => {
  const backend = createBackend();
  const start = monthsAgo(0);
  const end = Date.now();
  const sum = (rows: Counts[], field: string) =>
    rows.reduce((total, row) => total + row[field]!, 0);

  const tile = await ask(backend, '/b/statistics/queryStatisticsCount', { timeType: 3 });
  // The rows are summed below, so the page has to be large enough to hold every employee.
  const { dataList: staff } = await ask(backend, '/b/statistics/surveyPageList', {
    minTime: start,
    maxTime: end,
    pageSize: 99999,
  });
  const added = { minAddTime: start, maxAddTime: end };
  const aunts = await ask(backend, '/b/aunt/list', added);
  const leads = await ask(backend, '/b/clue/countStatistics', added);
  expect([sum(staff, 'auntCount'), aunts.totalCount]).toEqual([tile.auntCount, tile.auntCount]);
  expect([sum(staff, 'clueCount'), leads.totalNum]).toEqual([tile.clueCount, tile.clueCount]);

  expect(sum(staff, 'contractCount')).toBe(tile.orderCount);

  const days = await ask(backend, '/b/statistics/browseStatistics', {
    minOperateTime: start,
    maxOperateTime: end,
  });
  const visits = days.flatMap((day: any) => day.operateCountList);
  for (const field of ['callPhoneCount', 'feedbackCount', 'browseCount']) {
    expect(sum(visits, field)).toBe(tile[field]);
  }

  const states = await ask(backend, '/b/statistics/contractStatistics', {});
  const contracts = await ask(backend, '/b/contract/countStatistics', {});
  // The last entry is the total over all states, so it is left out of the sum. A contract whose
  // state has no entry of its own would break this equality.
  expect(sum(states.slice(0, -1), 'count')).toBe(states.at(-1).count);
  expect(contracts.totalNum).toBe(states.at(-1).count);
});
