import { isIdNumber } from './checks';

test.each([
  ['11010519491231002X', true],
  [' 11010519491231002x ', true],
  ['130503670401001', true],
  // The last character does not fit, or the day does not exist.
  ['110105194912310021', false],
  ['110105194902300020', false],
  ['130503670230001', false],
  ['1305036704010010', false],
  ['', false],
])('the ID number "%s": %s', (text, isRight) => {
  expect(isIdNumber(text)).toBe(isRight);
});
