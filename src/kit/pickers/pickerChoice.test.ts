import { confirmedValues, startChoice, turnWheel } from './pickerChoice';

const RANGE = ['3000-5000'];
const one = [['2000-3000', '3000-5000', '4000']];
const two = [
  ['3000', '4000'],
  ['5000', '6000'],
];

test.each([
  // columns, typed fields, selected, answer untouched, answer with 4000 on the first wheel
  [one, 0, RANGE, ['3000-5000'], ['4000']],
  [two, 0, RANGE, ['3000', '5000'], ['4000', '5000']],
  [two, 0, [3000, 6000], ['3000', '6000'], ['4000', '6000']],
  [one, 1, RANGE, ['3000-5000'], ['4000']],
  [two, 1, RANGE, ['3000', '5000'], ['4000', '5000']],
  [one, 2, RANGE, ['3000-5000'], ['4000']],
  [two, 2, RANGE, ['3000', '5000'], ['4000', '5000']],
  // A wheel without the selected item stands on its first one; a field holds what was typed.
  [one, 0, ['9000'], ['2000-3000'], ['4000']],
  [two, 0, [], ['3000', '5000'], ['4000', '5000']],
  [[[0, 1, 2]], 0, [], ['0'], ['4000']],
  [one, 1, ['9000'], ['9000'], ['4000']],
  [two, 1, ['3500-8500'], ['3500', '8500'], ['4000', '5000']],
])('%j with %i typed fields, from %j', (columns, fields, selected, untouched, turned) => {
  const shape = { columns, fields };
  const start = startChoice(selected, shape);
  expect(confirmedValues(start, shape)).toEqual(untouched);
  expect(confirmedValues(turnWheel(start, 0, '4000', shape), shape)).toEqual(turned);
});

test.each([
  '8000-10000',
  '8000——10000',
  '8,000~10,000元',
  ' ８０００ 至 １００００ ',
  '8,000元 10,000元',
])('the typed range "%s" has two ends', (text) => {
  const shape = { columns: two, fields: 1 };
  const typed = { ...startChoice([], shape), typed: [text] };
  expect(confirmedValues(typed, shape)).toEqual(['8000', '10000']);
});

test('what was typed stays while a wheel only reports what it shows', () => {
  const shape = { columns: one, fields: 1 };
  const typed = { ...startChoice(RANGE, shape), typed: ['3500'] };
  expect(confirmedValues(turnWheel(typed, 0, '3000-5000', shape), shape)).toEqual(['3500']);
});
