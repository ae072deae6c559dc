/*
 * Checks the pure text functions behind the résumé cards, along with the period text of the
 * business card. Records hold just the fields a case needs, which also shows that missing parts
 * are tolerated.
 */
import type { AuntRecord } from '../worker/records';
import { periodText } from '../../workers/share/businessCardTexts';
import { expectedSalary, factsLine, introductionRows, personLine } from './cardTexts';

/**
 * Months count from 0, so 2 is March.
 */
const march = new Date(2024, 2, 1).getTime();
const may = new Date(2025, 4, 1).getTime();

// Zero years count as unknown here and drop out with their separator.
test.each<[AuntRecord, string]>([
  [
    { identity: { birthPlace: '安徽', age: 42 }, skills: { workingLife: 8 } },
    '安徽 | 42岁 | 8年经验',
  ],
  [{ identity: { age: 42 }, skills: { workingLife: 0 } }, '42岁'],
])('facts of %j', (aunt, text) => expect(factsLine(aunt)).toBe(text));

test.each([
  [
    { minExpectSalary: '8000', maxExpectSalary: null, expectSalaryShowFlag: 1 },
    '期望薪资：8000 - 左右',
  ],
  [
    { minExpectSalary: '8000', maxExpectSalary: '9000', expectSalaryShowFlag: 1 },
    '期望薪资：8000 - 9000',
  ],
  [{ minExpectSalary: '8000', maxExpectSalary: '9000', expectSalaryShowFlag: 0 }, undefined],
])('salary of %j', (skills, text) => expect(expectedSalary({ skills })).toBe(text));

test('only rows with a value are drawn, and the living arrangement', () => {
  // An empty job list joins to '' and is filtered out; the living arrangement is exempt.
  expect(introductionRows({ jobIntensionsList: [] })).toEqual([{ label: '住家：', value: '' }]);
  // Living arrangement and certificates come first, hence the two skipped places. Only the first
  // experience is read, so '早先' must not appear.
  const [, , experience] = introductionRows({
    skills: { auntCert: ['健康证', '育婴师证'] },
    workingExperiencesList: [
      { startTime: march, endTime: may, experienceDiscription: '照顾老人' },
      { experienceDiscription: '早先' },
    ],
  });
  expect(experience).toMatchObject({ value: '2024-03至2025-05，照顾老人', lines: 4 });
});

test('the simple card keeps the blanks of missing parts', () => {
  // Birthplace and age are missing: three separators of two blanks make six.
  expect(personLine({ detail: { education: '初中以上' } }, '王')).toBe('王      初中以上');
});

// A self-defined text replaces the end date; a blank one counts as none.
test.each([
  [{ startTime: march, endTime: may }, '2024-03-01 至 2025-05-01'],
  [{ startTime: march, endTime: may, selfDefineTime: '孩子上学' }, '2024-03-01  孩子上学'],
  [{ startTime: march, selfDefineTime: ' ' }, '2024-03-01 至今'],
])('period of %j', (experience, text) => expect(periodText(experience)).toBe(text));
