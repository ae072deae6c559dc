import { isContested, mergedRecord } from './mergedRecord';

test.each([
  // base, mine, theirs, merged, contested
  ['甲', '甲', '乙', '乙', false],
  ['甲', '乙', '甲', '乙', false],
  ['甲', '乙', '丙', '乙', true],
  ['甲', '乙', '乙', '乙', false],
  [undefined, '乙', null, '乙', false],
  ['120.2', 120.2, '120.3', '120.3', false],
  [{ a: 1, b: 1 }, { a: 2, b: 1 }, { a: 1, b: 3 }, { a: 2, b: 3 }, false],
  [{ a: 1 }, { a: 2 }, { a: 3, c: 4 }, { a: 2, c: 4 }, true],
  [['甲'], ['甲', '乙'], ['甲', '丙'], ['甲', '乙', '丙'], false],
  [['甲', '乙'], ['甲'], ['甲', '乙', '丙'], ['甲', '丙'], false],
  [['甲', '乙'], ['甲', '乙', '丁'], ['乙'], ['乙', '丁'], false],
  [[{ id: 1, a: 1 }, { id: 2 }], [{ id: 1, a: 2 }, { id: 2 }], [], [{ id: 1, a: 2 }], false],
  [undefined, ['乙'], ['丙'], ['乙', '丙'], false],
  [
    [{ id: 1, text: '旧', day: 1 }, { id: 2 }],
    [{ id: 1, text: '新', day: 1 }],
    [{ id: '1', text: '旧', day: 2 }, { id: 2 }, { id: 3 }],
    [{ id: 1, text: '新', day: 2 }, { id: 3 }],
    false,
  ],
])('of %j one made %j and another %j: %j', (base, mine, theirs, merged, contested) => {
  expect(mergedRecord<unknown>(base, mine, theirs)).toEqual(merged);
  expect(isContested(base, mine, theirs)).toBe(contested);
});
