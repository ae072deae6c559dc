import { getFileType } from './fileType';

test.each([
  ['', '*/*'],
  ['photo.JPG', 'image/jpg'],
  ['clip.MOV', 'video/mov'],
  ['a.b.pdf', 'file/pdf'],
  ['name.', 'file/*'],
  ['README', 'file/readme'],
  ['照片', 'file/*'],
  ['a.jpg(1)', 'file/*'],
  ['xpng', 'file/xpng'],
])('the type of "%s" is %s', (name, type) => {
  expect(getFileType(name)).toBe(type);
});
