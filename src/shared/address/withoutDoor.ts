import type { SentText } from '../../services/request/sent';

const NUMBER = '\\dA-Za-z０-９零一二三四五六七八九十百#-';

/** Numbers with their unit. */
const numbered = (units: string) => new RegExp(`第?[${NUMBER}]+\\s*(${units})`, 'g');

/** The rooms of a flat, such as 三室两厅, lead nowhere. */
const UNITS = `号楼|栋|幢|座|单元|(?<!(?<![${NUMBER}])[1-9一二三四五六]\\s*)室`;

/** What leads to the customer's door. "80 号" and "5-7号" of a street stay. */
const doors = [
  numbered(`${UNITS}|层|楼`),
  /\d+(-\d+)+(?![\d-]|\s*号)/,
  /(?<=号[\s-]*)\d+/,
  /\d+#[\s-]*\d+/,
  // At the end, unless it is the number in a street.
  /(?<![路街道巷弄-]\s*|\d)((?<![A-Za-z])[A-Za-z])?\d{3,4}\s*$/,
];
const DOOR = new RegExp(`[\\s-]*(${doors.map(({ source }) => source).join('|')})`);

/** Mobile numbers in any groups, and landlines in the usual ones. A day such as 20270105 stays, and a wage such as 15000-18000. */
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
