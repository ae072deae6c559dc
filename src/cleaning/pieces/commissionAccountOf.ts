import type { PayAccount } from '../../shared/books/books';

/** The account that pays the commissions of an order or a visit. */
export const commissionAccountOf = (
  order?: { commissionPayType?: number | null; commissionPayTypeName?: string | null } | null,
): PayAccount | undefined =>
  order?.commissionPayType
    ? { payType: order.commissionPayType, payTypeName: order.commissionPayTypeName ?? '' }
    : undefined;
