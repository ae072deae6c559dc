/*
 * Checks which of two prices wins, when a price counts as known, and what being on the shelf
 * takes.
 */
import { yuanOf } from '../services/values/money';
import { hasPrice, isOnShelf, marketPriceOf, salePriceOf } from './coursePrice';

// In the first row 500 + 9000 fen make 95 yuan. If either part is 0, as in the next two rows, the
// course's own price is used. Amounts sent as texts must be added, not joined.
test.each([
  [{ salePrice: 8000, productDock: { adjustPrice: 500, salePrice: 9000 } }, '95'],
  [{ salePrice: 8000, productDock: { adjustPrice: 0, salePrice: 9000 } }, '80'],
  [{ salePrice: 990, productDock: { adjustPrice: 100, salePrice: 0 } }, '9.9'],
  [{ salePrice: 5 }, '0.05'],
  [{ salePrice: '8000', productDock: { adjustPrice: '500', salePrice: '9000' } } as object, '95'],
  [{ productDock: null }, '0'],
])('%j sells at %s yuan', (course, yuan) => {
  expect(yuanOf(salePriceOf(course))).toBe(yuan);
});

test('a price of 0 is one, and a missing one is not', () => {
  const prices = [0, '0' as never, 5, null, undefined];
  const known = prices.map((salePrice) => hasPrice({ salePrice }));
  expect(known).toEqual([true, true, true, false, false]);
});

test('what the shelf leaves open is the course’s own', () => {
  expect(marketPriceOf({ marketPrice: 19900, productDock: { marketPrice: 0 } })).toBe(19900);
  expect(marketPriceOf({ marketPrice: 19900, productDock: { marketPrice: 29900 } })).toBe(29900);
  expect([{}, { productDock: { state: 0 } }, { productDock: { state: 1 } }].map(isOnShelf)).toEqual(
    [false, false, true],
  );
});
