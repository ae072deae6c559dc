import type { SentText } from '../../services/request/sent';

const NUMBER = '\\dA-Za-z０-９零一二三四五六七八九十百#-';

/** Numbers with their unit. */
const numbered = (units: string) => new RegExp(`第?[${NUMBER}]+\\s*(${units})`, 'g');

/** 2001室 is a door. The 3室 of 3室2厅 leads nowhere: a single digit with nothing before it. */
const UNITS = `号楼|栋|幢|座|单元|(?<!(?<![${NUMBER}])[1-9一二三四五六]\\s*)室`;

/** What leads to the customer's door, each with an address that is cut there. */
const doors = [
  // 翠苑小区|3幢2单元101室
  numbered(`${UNITS}|层|楼`),
  // 翠苑小区|3-2-101, but not 文三路5-7号
  /\d+(-\d+)+(?![\d-]|\s*号)/,
  // 文三路80号|1203
  /(?<=号[\s-]*)\d+/,
  // 翠苑小区|3#101
  /\d+#[\s-]*\d+/,
  // 望京SOHO T3| 2305 or 翠苑小区|B1203, but not 文三路388
  /(?<![路街道巷弄-]\s*|\d)((?<![A-Za-z])[A-Za-z])?\d{3,4}\s*$/,
];
const DOOR = new RegExp(`[\\s-]*(${doors.map(({ source }) => source).join('|')})`);

/**
 * 138 0000 0001 and +86-13800000001, 0571-8888 8888 and (0571)88888888, and any seven digits or more.
 * A day such as 20270105 stays, and a wage such as 15000-18000.
 */
const PHONE =
  /(?<!\d)(\+?86[\s.·—-]*)?((?!\d{5}[\s—-]+\d{5}(?!\d))1[3-9](?:[\s.·—-]*\d){9}(?!\d)|[(（]?0\d{2,3}[\s.·—)）-]*\d{3,4}[\s.·—-]*\d{4}|(?!20\d\d[01]\d[0-3]\d(?!\d))\d{7,})/g;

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

/** A floor alone tells of the home and the work there. */
const withoutUnits = (text?: SentText): string =>
  withoutPhones(text).replace(numbered(UNITS), '').trim();

/** What others may read of a note about a customer: no door, and none of the texts that name him. */
export function withoutCustomer(
  note: SentText | undefined,
  address: SentText | undefined,
  names: (SentText | undefined)[],
): string {
  const own = [withoutPhones(address).slice(withoutDoor(address).length), ...names];
  const numbers = own.join(' ').split(/\D+/);
  return (
    own
      .map(withoutUnits)
      .filter((text) => text.length > 1 && /\D/.test(text))
      .reduce((rest, text) => rest.replaceAll(text, ''), withoutUnits(note))
      // A short number may be anything.
      .replace(/\d{3,}/g, (number) => (numbers.includes(number) ? '' : number))
      // What stood between them.
      .replace(/(^|[，,、；;\s])[，,、；;\s]+/g, '$1')
  );
}
