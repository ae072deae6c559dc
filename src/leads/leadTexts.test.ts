import { clueStateOptions, getClueStateColorAndText } from '../shared/lead/clueState';
import { getMatchParamInfo } from './matchParamInfo';

test.each([
  [null, '住家+不限籍贯'],
  [{ requireParam: { homeRequire: '上午白班', birthPlace: '安徽' } }, '上午白班+不限籍贯'],
  [{ requireParam: { homeRequire: '夜班' }, productList: null }, '住家+不限籍贯'],
  [
    {
      requireParam: { homeRequire: '钟点' },
      productList: [
        { id: 1, name: '月嫂' },
        { id: 2, name: '保洁' },
      ],
    },
    '钟点+月嫂,保洁+不限籍贯',
  ],
])('%j is matched by %s', (lead, text) => expect(getMatchParamInfo(lead)).toBe(text));

test('an unknown state reads as a new lead, without its colour', () => {
  expect(getClueStateColorAndText('4').text).toBe('已面试');
  expect(getClueStateColorAndText(2)).toEqual({ text: '待跟进', color: '#999999' });
  expect(getClueStateColorAndText(1).color).not.toBe('#999999');
  expect(clueStateOptions.map(({ value }) => value)).toEqual(['1', '3', '5', '9']);
});
