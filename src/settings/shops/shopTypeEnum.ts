/**
 * Gives the label for the number of a shop's type; other numbers have none.
 */
export const shopTypeEnum: Record<string, string | undefined> = {
  1: '总店',
  2: '直营店',
  3: '加盟店',
};
