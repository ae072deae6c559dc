import type { SurveyRow } from '../records';

/** "跟进客户数" comes as `followCount`, "客户跟进次数" as `followCustomerCount`. */
const counts = [
  'auntCount',
  'clueCount',
  'followCount',
  'followCustomerCount',
  'contractCount',
] as const;

/** The cells of the table: the sums, then each employee. */
export function withTotal(rows: SurveyRow[]): (string | number)[][] {
  const cells = rows.map((row) => counts.map((field) => Number(row[field] ?? 0)));
  const sums = counts.map((_, at) => cells.reduce((sum, row) => sum + row[at]!, 0));
  return [['总计', ...sums], ...rows.map(({ name }, at) => [name ?? '', ...cells[at]!])];
}
