import { plainCode, searchTerm } from './inputText';

test.each([
  [' 李女士 ', '李女士'],
  ['139 1111 2222', '13911112222'],
  ['+86 139-1111-2222 ', '13911112222'],
  ['1391111', '1391111'],
  ['幸福里 13911112222', '幸福里 13911112222'],
  ['  ', ''],
])('"%s" looks for "%s"', (typed, term) => expect(searchTerm(typed)).toBe(term));

test.each([
  ['3301 0219 9001 0112 3Ｘ', '33010219900101123X'],
  ['（０５７１）8888——6666 转 1', '(0571)8888-6666转1'],
])('"%s" is the code "%s"', (typed, code) => expect(plainCode(typed)).toBe(code));
