import { mergedParams } from './extendParams';
import { rangeOf } from './RangeInputModal';
import { ageText, experienceOf, experienceText, salaryOf, salaryText } from './requirementTexts';

const param = (paramKey: string, paramValue = '') => ({ paramKey, paramName: '', paramValue });

test.each([
  ['what was typed stays, what nobody asks for goes', 'a', 'a=1 b=2', '', 'a=1'],
  ['a new one starts with what was saved', 'a b c', 'a=1 c=3', 'b=2', 'a=1 b=2 c=3'],
  ['two services ask for the same', 'n a n', 'a=1 b=2', '', 'n= a=1'],
  ['other services altogether', 'x y', 'a=1 b=2', 'y=5', 'x= y=5'],
  ['the first ones', 'a b', '', 'b=2', 'a= b=2'],
  ['none', '', 'a=1', 'a=1', ''],
])('parameters: %s', (_, asked, held, saved, result) => {
  const read = (text: string) =>
    text
      .split(' ')
      .filter(Boolean)
      .map((pair) => param(...(pair.split('=') as [string, string?])));
  expect(mergedParams(read(asked), read(held), read(saved))).toEqual(read(result));
});

test('years of experience are shown as they were chosen, also when they come as texts', () => {
  expect(experienceOf('1-3年(入门级别)')).toEqual({ workingLifeFloor: '1', workingLifeCeil: '3' });
  expect(experienceOf('5年以上(贵点也没关系)').workingLifeCeil).toBe('40');
  expect(experienceText({ workingLifeFloor: 5, workingLifeCeil: '40' })).toMatch('5年以上');
  expect(experienceText({ workingLifeFloor: '0', workingLifeCeil: 1 })).toMatch('1年以内');
  expect(experienceText({ workingLifeFloor: 2, workingLifeCeil: 9 })).toBe('不限经验');
});

test.each([
  [['6000', '8000'], '6000-8000'],
  [['35000', '左右'], '35000-左右'],
  [['5000', ''], '5000-5000'],
  [['5000-8000'], '5000-8000'],
  [['面议'], '面议'],
  [['不限', '8000'], '面议'],
  [['8000左右'], '8000-左右'],
  [['20000', '4000'], '最大值不能小于最小值'],
  [['8000', '五千'], '工资请填数字，如 6000'],
  [['4000', '6000', '8000'], '工资请填数字，如 6000'],
])('a wage of %p', (chosen, text) => {
  const salary = salaryOf(chosen);
  expect(typeof salary === 'string' ? salary : salaryText(salary)).toBe(text);
});

test('an age that asks for nothing, also when half of it is missing', () => {
  expect([{ ageFloor: 0, ageCeil: null }, {}].map(ageText)).toEqual(['不限', '']);
});

test('ranges of a list', () => {
  expect(['31-40岁', '不限'].map((text) => rangeOf(text, '岁'))).toEqual([
    [31, 40],
    [0, 0],
  ]);
});
