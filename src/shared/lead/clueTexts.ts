import { joined } from '../../services/values/joined';
import type { SentText } from '../../services/request/sent';
import type { ClueInfo } from './records';

/** The lines of what was noted on a lead. */
export const noteLines = (content: SentText | undefined): string[] =>
  String(content ?? '').split('<br>');

/** Told where the company has opened no services yet. */
export const NO_SERVICES = '暂无服务类型，请到“设置>公司设置>服务项目”开通';

/** The services that the customer asks for: "月嫂 育儿嫂". */
export const productNames = (
  clue: { productList?: readonly { name?: string | null }[] | null } | null | undefined,
  between?: string,
): string =>
  joined(
    (clue?.productList ?? []).map(({ name }) => name),
    between,
  );

/** Where the customer lives, from the province to the door. */
export const fullAddress = (clue: Partial<ClueInfo> | null | undefined): string => {
  const { province, city, district, address, houseNumber } = clue ?? {};
  return joined([province, city, district, address, houseNumber], '');
};
