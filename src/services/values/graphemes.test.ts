import { initialOf, firstGraphemes, graphemesOf } from './graphemes';

test.each([
  ['王桂兰', '王'],
  [' 李四', '李'],
  ['𠮷田', '𠮷'],
  ['👩‍👩‍👧妈妈', '👩‍👩‍👧'],
  ['👍🏽好', '👍🏽'],
  ['🇨🇳中', '🇨🇳'],
  ['1️⃣号', '1️⃣'],
  ['', ''],
  [null, ''],
])('%j begins with %j', (name, first) => expect(initialOf(name)).toBe(first));

test('a text is counted and cut by what people see as one character', () => {
  expect(graphemesOf('好👨‍👩‍👧‍👦\n🏴󠁧󠁢󠁥󠁮󠁧󠁿é')).toHaveLength(5);
  expect(firstGraphemes('ab👍🏽c', 3)).toBe('ab👍🏽');
  expect(graphemesOf(36 as unknown as string)).toEqual(['3', '6']);
});
