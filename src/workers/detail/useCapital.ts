import { useLoad } from '../../kit/useLoad';
import type { Id } from '../../services/request/sent';
import { queryPayAccounts } from '../../shared/books/api';
import { queryBankCard, queryBookings, queryMoney, queryPolicies } from '../api';

/** Each part of the screen says itself that it could not be loaded. */

/** What a worker is paid on, insured by and booked for. */
export function useCapital(auntId: Id, auntName?: string) {
  return {
    accounts: useLoad(queryPayAccounts, [], { quiet: true }),
    card: useLoad(queryBankCard, [auntId], { quiet: true, atFocus: true }),
    policies: useLoad(async () => (auntName ? queryPolicies(auntName) : null), [auntName], {
      quiet: true,
      atFocus: true,
    }),
    bookings: useLoad(queryBookings, [auntId], { quiet: true, atFocus: true }),
    money: useLoad(queryMoney, [auntId], { quiet: true, atFocus: true }),
  };
}
