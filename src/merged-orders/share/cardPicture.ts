import { urlSafeBase64 } from '../../services/values/urlSafeBase64';
import { graphemesOf } from '../../services/values/graphemes';
import { _getAdress } from '../getAdress';
import { heDanPictures } from '../pictures';
import type { MergedOrder } from '../records';

/** Characters of the place that one line of the picture holds. */
const LINE = 19;
/** Of a second line that is cut. */
const CUT = 16;

function placeLines(order: MergedOrder): [string, string] {
  const graphemes = graphemesOf(`地址:${_getAdress(order)}`);
  const rest = graphemes.slice(LINE);
  const second = rest.length > LINE ? [...rest.slice(0, CUT), '...'] : rest;
  return [graphemes.slice(0, LINE).join(''), second.join('')];
}

/** The picture on a shared card, with the order's texts written on it by the picture store. */
export function cardPicture(order: MergedOrder): string {
  const [first, second] = placeLines(order);
  const texts = [
    [order.orderTypeComment, 'color_333333,g_north,x_210,y_70'],
    [order.salaryComment, 'color_F76E3C,g_north,size_40,y_130'],
    [first, 'color_999999,g_north,size_20,y_220'],
    [second, 'color_999999,g_north,size_20,y_245'],
  ];
  const marks = texts.map(
    ([text, look]) => text && `/watermark,text_${urlSafeBase64(text)},${look}`,
  );
  return [
    `${heDanPictures.card}?x-oss-process=image/resize,m_fill,w_900,h_500`,
    ...marks.filter(Boolean),
  ].join('');
}
