/*
 * Checks the résumé's texts and the verdict on a credit report, mostly with records that lack
 * fields. The tables pair a sparse input with the exact output, so a change to a separator or a
 * space shows up here.
 */
import { workPeriodText } from '../../shared/worker/workPeriodText';
import { judgeReport } from './resumeChecks';
import { entryText, factsText, infoRows, summaryText, trainPeriodText } from './resumeText';

/**
 * Months count from 0 in this constructor, so 4 is May. The time is local midnight.
 */
const may = new Date(2024, 4, 1).getTime();
const june = new Date(2024, 5, 1).getTime();

// Each row gives the fields to add, then the work text and the training text. The fields are
// spread last, so a startTime of 0 replaces May. With both a start and an end part, the training
// text has one space more.
test.each([
  [{}, '2024-05-01 至今', '2024-05-01 至今'],
  [{ endTime: june }, '2024-05-01 至 2024-06-01', '2024-05-01  至 2024-06-01'],
  [{ endTime: june, selfDefineTime: '去年底' }, '2024-05-01 去年底', '2024-05-01  去年底'],
  [{ endTime: 0 }, '2024-05-01 至今', '2024-05-01 至今'],
  [{ startTime: 0, endTime: june }, '至 2024-06-01', '至 2024-06-01'],
])('the period of an experience with %j', (end, work, training) => {
  expect(workPeriodText({ startTime: may, ...end })).toBe(work);
  expect(trainPeriodText({ startTime: may, ...end })).toBe(training);
});

// The short card number and the empty address yield no rows, which leaves the sex as the only one.
test('absent facts leave no separators behind', () => {
  expect(summaryText({ identity: { age: 0 }, detail: { nativePlace: '安徽' } })).toBe('安徽人');
  expect(
    factsText({ identity: { nation: '汉族', constellation: '白羊座' }, workTime: '住家' }),
  ).toBe('汉族       住家 | 白羊座');
  expect(infoRows({ identity: { idcard: '12345678' }, address: {} })).toEqual([
    { label: '性别:', value: '未知' },
  ]);
  expect(entryText({ addTime: may, shopName: null, addUserName: '王店长' })).toBe(
    '2024年05月01日,由王店长录入',
  );
  expect(entryText({ addTime: may })).toBe('2024年05月01日录入');
});

// The salary is the first row when its flag is 1; with 0 it drops out and the sex moves up.
test.each([
  [{ minExpectSalary: '6000', maxExpectSalary: '8000', expectSalaryType: 0 }, '6000-8000'],
  [{ minExpectSalary: '6000', maxExpectSalary: null, expectSalaryType: 1 }, '6000左右'],
])('the salary of %j', (skills, value) => {
  const label = '期望薪资:';
  expect(infoRows({ skills: { ...skills, expectSalaryShowFlag: 1 } })[0]).toEqual({ label, value });
  expect(infoRows({ skills: { ...skills, expectSalaryShowFlag: 0 } })[0]!.label).toBe('性别:');
});

const item = (itemId: number, checkResult: number) => ({ itemId, commonBo: { checkResult } });
// Item 9 is the one judged as identity: its failure in the last row turns both states to 2, while
// a failed item 1 affects the credit alone.
test.each([
  [[], 0, 0],
  [[item(1, 1)], 1, 1],
  [[item(1, 0), item(9, 1)], 2, 1],
  [[item(1, 1), item(9, 2)], 2, 2],
])('a report with %j', (apiBillPoList, creditState, identityState) => {
  expect(judgeReport({ apiBillPoList })).toEqual({ creditState, identityState });
});
