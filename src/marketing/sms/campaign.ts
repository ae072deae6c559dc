import type { SmsReceiver, SmsType } from './routes';
import { shortened } from '../../services/values/graphemes';

/** Letters of one message, the shop's name and its brackets included. */
const LETTERS = 67;
const BRACKETS = 2;

/** How many messages a text takes for each receiver. */
export const messagesOf = (text: string, shopName = ''): number =>
  text ? Math.ceil((text.length + shopName.length + BRACKETS) / LETTERS) : 0;

/** Whom a whole range reaches, less those who were taken out. */
export interface RangeSummary {
  firstName?: string;
  totalCount?: number;
  /** Those who were taken out, and would get it otherwise. */
  excluded?: SmsReceiver[];
}

export const receiversOf = (type: SmsType, summary: RangeSummary, chosen: SmsReceiver[]): number =>
  type.all ? (summary.totalCount ?? 0) : chosen.length;

const LONGEST = 8;

/** Leaves room for the number of people. */
const short = (name: string) => shortened(name, LONGEST, '…');

/** "王先生, 等47人"; nothing while nobody is chosen. */
export function receiverText(
  type: SmsType,
  summary: RangeSummary,
  chosen: SmsReceiver[],
): string | undefined {
  if (type.all) {
    return summary.firstName
      ? `${short(summary.firstName)}, 等${summary.totalCount ?? 0}人`
      : undefined;
  }
  return chosen.length ? `${short(chosen[0]!.name || '--')}，等${chosen.length}人` : undefined;
}
