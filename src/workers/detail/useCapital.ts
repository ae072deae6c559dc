import { useLoad } from '../../kit/useLoad';
import type { Id } from '../../services/request/sent';
import { queryPayAccounts } from '../../shared/books/api';
import { queryBankCard, queryBookings, queryMoney, queryPolicies } from '../api';

/**
 * What a worker is paid on, insured by and booked for. Each part of the screen
 * says itself that it could not be loaded.
 */
export const useCapital = (auntId: Id, auntName?: string) => ({
  accounts: useLoad(queryPayAccounts, [], { quiet: true }),
  card: useLoad(queryBankCard, [auntId], { quiet: true }),
  policies: useLoad(async () => (auntName ? queryPolicies(auntName) : null), [auntName], {
    quiet: true,
  }),
  bookings: useLoad(queryBookings, [auntId], { quiet: true }),
  money: useLoad(queryMoney, [auntId], { quiet: true }),
});
