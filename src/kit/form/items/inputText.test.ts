import { searchTerm } from './inputText';

test.each([
  [' 李女士 ', '李女士'],
  ['139 1111 2222', '13911112222'],
  ['+86 139-1111-2222 ', '13911112222'],
  ['1391111', '1391111'],
  ['幸福里 13911112222', '幸福里 13911112222'],
  ['  ', ''],
])('"%s" looks for "%s"', (typed, term) => expect(searchTerm(typed)).toBe(term));
