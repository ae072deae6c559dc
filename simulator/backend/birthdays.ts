import { dayjs } from '../../src/services/values/dates';

const zodiacs = ['猴', '鸡', '狗', '猪', '鼠', '牛', '虎', '兔', '龙', '蛇', '马', '羊'];
// Last day of each month's first sign; the next one follows it.
const signs: [number, string][] = [
  [19, '摩羯座'],
  [18, '水瓶座'],
  [20, '双鱼座'],
  [19, '白羊座'],
  [20, '金牛座'],
  [21, '双子座'],
  [22, '巨蟹座'],
  [22, '狮子座'],
  [22, '处女座'],
  [23, '天秤座'],
  [22, '天蝎座'],
  [21, '射手座'],
];

/** In whole years, today. */
export function ageOf(birthday: unknown): number | undefined {
  const born = dayjs(String(birthday ?? ''));
  return born.isValid() ? dayjs().diff(born, 'year') : undefined;
}

export const zodiacOf = (year: number): string => zodiacs[year % 12]!;

export function signOf(month: number, day: number): string {
  const [lastDay, sign] = signs[month - 1] ?? [31, ''];
  return day > lastDay ? signs[month % 12]![1] : sign;
}
