import { getClueStateColorAndText } from '../shared/lead/clueState';
import { clueTool } from './clueTool';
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
  expect(clueTool.getStateDataList().map(({ value }) => value)).toEqual(['1', '3', '5', '9']);
});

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

test.each([
  ['', '#FFF5E5'],
  ['https://a.cn/icons/bj-015.png', '#FEEFF0'],
  ['https://a.cn/icons/lm-1.png', '#FFF5E5'],
  ['https://a.cn/icons/lm-10.png', '#EBF3FA'],
])('the icon %j stands on %s', (address, color) =>
  expect(clueTool.getBGColorByIconUrl(address)).toBe(color),
);
