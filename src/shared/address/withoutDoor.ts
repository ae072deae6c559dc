import type { SentText } from '../../services/request/sent';

/** What leads to the customer's door. "80 号" and "5-7号" of a street stay. */
const doors = [
  /第?[\dA-Za-z０-９零一二三四五六七八九十百#-]+\s*(号楼|栋|幢|座|单元|层|楼|室)/,
  /\d+(-\d+)+(?![\d-]|\s*号)/,
  /(?<=号\s*)\d+/,
  /\d+#[\s-]*\d+/,
  // At the end, unless it is the number in a street.
  /(?<![路街道巷弄\d-]\s*)((?<![A-Za-z])[A-Za-z])?\d{3,4}\s*$/,
];
const DOOR = new RegExp(`\\s*(${doors.map(({ source }) => source).join('|')})`);

/** Mobile numbers and landlines, also in groups. A day such as 20270105 stays. */
const PHONE =
  /(?<!\d)(\+?86[\s.·—-]*)?(1\d\d[\s.·—-]*\d{4}[\s.·—-]*\d{4}|[(（]?0\d{2,3}[\s.·—)）-]*\d{3,4}[\s.·—-]*\d{4}|(?!20\d\d[01]\d[0-3]\d(?!\d))\d{7,})/g;

export const withoutPhones = (text?: SentText): string =>
  String(text ?? '')
    .replace(/[０-９]/g, (digit) => digit.normalize('NFKC'))
    .replace(PHONE, '')
    .trim();

/** The part of an address that may be shown to others. */
export const withoutDoor = (address?: SentText): string => {
  const text = withoutPhones(address);
  const door = text.search(DOOR);
  return door < 0 ? text : text.slice(0, door);
};
