/*
 * Checks the small lookups of `clueTool`, above all their fallbacks for values that no table
 * holds.
 */
import { clueTool } from './clueTool';

// The extra entry lands in a copy, so the next call has four again.
test('the states are a list of the caller’s own', () => {
  clueTool.getStateDataList().unshift({ value: '', text: '全部状态' });
  expect(clueTool.getStateDataList()).toHaveLength(4);
});

// Only status 0 looks at the step; category 3 has no texts.
test.each([
  [1, 0, 'pending_pay', '待付款'],
  [2, 0, 'pending_pay', '待收款'],
  [2, 0, undefined, '待接单'],
  [1, 8, 'complete', '取消中'],
  [1, 3, 'complete', ''],
  [3, 0, 'complete', ''],
])('an order of category %j, status %j, step %j reads "%s"', (cateId, status, flowStatus, text) =>
  expect(clueTool.orderStatusText({ cateId, status, flowStatus })).toBe(text),
);

// Names are compared whole: "lm-1" begins "lm-10" but is in no list, so it gets the fallback
// colour.
test.each([
  ['', '#FFF5E5'],
  ['https://a.cn/icons/bj-015.png', '#FEEFF0'],
  ['https://a.cn/icons/lm-1.png', '#FFF5E5'],
  ['https://a.cn/icons/lm-10.png', '#EBF3FA'],
])('the icon %j stands on %s', (address, color) =>
  expect(clueTool.getBGColorByIconUrl(address)).toBe(color),
);
