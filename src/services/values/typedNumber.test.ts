import { fenToSend, readCount, readSum, typedYuan } from './typedNumber';

test.each([
  ['', undefined],
  ['  ', undefined],
  [null, undefined],
  ['0', 0],
  ['19.99', 1999],
  ['12.', 1200],
  ['.5', 50],
  [' １２．５ ', 1250],
  ['.', 'unreadable'],
  ['12,5', 1250],
  [',', 'unreadable'],
  ['1,000', 'unreadable'],
  ['1.234', 'unreadable'],
  ['-1', 'unreadable'],
  ['面议', 'unreadable'],
])('the sum %j is %j', (typed, fen) => {
  expect(readSum(typed)).toBe(fen);
});

test.each([
  ['', undefined],
  ['０12', 12],
  ['3.', 'unreadable'],
])('the count %j is %j', (typed, count) => {
  expect(readCount(typed)).toBe(count);
});

test.each([
  [1250, '12.5'],
  ['1250', '12.5'],
  [0, ''],
  ['0', ''],
  [undefined, ''],
])('the field of a stored %j begins with %j', (fen, typed) => {
  expect(typedYuan(fen as number)).toBe(typed);
});

test('a sum that says nothing never goes out', () => {
  expect([fenToSend('12'), fenToSend('')]).toEqual([1200, undefined]);
  expect(() => fenToSend('.')).toThrow();
});
