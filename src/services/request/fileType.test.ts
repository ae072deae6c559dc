import { getFileType, insertStr } from './fileType';

test.each([
  ['', '*/*'],
  ['photo.JPG', 'image/jpg'],
  ['clip.MOV', 'video/mov'],
  ['a.b.pdf', 'file/pdf'],
  ['name.', 'file/*'],
  ['README', 'file/readme'],
  ['xpng', 'file/xpng'],
])('the type of "%s" is %s', (name, type) => {
  expect(getFileType(name)).toBe(type);
});

test('a blank is put in once', () => {
  expect(insertStr('62220', 4, ' ')).toBe('6222 0');
  expect(insertStr('6222 0', 4, ' ')).toBe('6222 0');
  expect(insertStr('6222', 4, ' ')).toBe('6222');
});
