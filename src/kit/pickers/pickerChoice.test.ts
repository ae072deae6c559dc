import { confirmedValues, startChoice, turnWheel } from './pickerChoice';

const RANGE = ['3000-5000'];

test.each([
  // columns, typed fields, selected, answer untouched, answer with 4000 on the first wheel
  [1, 0, RANGE, ['3000-5000'], ['4000']],
  [2, 0, RANGE, ['3000', '5000'], ['4000', '5000']],
  [2, 0, [170, 60], [170, 60], ['4000', 60]],
  [1, 1, RANGE, ['3000-5000'], ['4000']],
  [2, 1, RANGE, ['3000', '5000'], ['4000', '5000']],
  [1, 2, RANGE, ['3000-5000'], ['4000']],
  [2, 2, RANGE, ['3000', '5000'], ['4000', '5000']],
])('%i columns with %i typed fields, from %j', (columns, fields, selected, untouched, turned) => {
  const shape = { columns, fields };
  const start = startChoice(selected, shape);
  expect(confirmedValues(start, shape)).toEqual(untouched);
  expect(confirmedValues(turnWheel(start, 0, '4000', shape), shape)).toEqual(turned);
});

test('what was typed stays while a wheel only reports what it shows', () => {
  const shape = { columns: 1, fields: 1 };
  const typed = { ...startChoice(RANGE, shape), typed: ['3500'] };
  expect(confirmedValues(turnWheel(typed, 0, '3000-5000', shape), shape)).toEqual(['3500']);
});
