import { fenFromYuan, signed, yuanOf } from './money';

test.each([
  ['19.99', 1999],
  ['1.15', 115],
  ['8', 800],
  ['0.5', 50],
  ['.07', 7],
  ['12.', 1200],
  ['1.999', 199],
  ['-3.2', -320],
  [' 100 ', 10000],
  ['', 0],
  [undefined, 0],
  ['1.2.3', NaN],
  ['十元', NaN],
])('%s yuan', (text, fen) => {
  expect(fenFromYuan(text)).toBe(fen);
});

test('fen in yuan', () => {
  expect([yuanOf(1050), yuanOf(1050, 2), yuanOf(null), yuanOf(undefined, 2)]).toEqual([
    '10.5',
    '10.50',
    '0',
    '0.00',
  ]);
});

test.each([
  ['10.05', true, '+10.05'],
  ['-10.05', true, '-10.05'],
  ['0.57', false, '-0.57'],
  ['-0.57', false, '+0.57'],
])('%s, received: %s', (sum, isIn, text) => {
  expect(signed(sum, isIn)).toBe(text);
});
