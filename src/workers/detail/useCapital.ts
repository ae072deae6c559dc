import { loadMissing, useLoad } from '../../kit/loading/useLoad';
import type { Id } from '../../services/request/sent';
import { queryPayAccounts } from '../../shared/books/api';
import { queryBankCard, queryBookings, queryMoney, queryPolicies } from '../api';

/**
 * What a worker is paid on, insured by and booked for. Each part of the screen
 * says itself that it could not be loaded.
 */
export function useCapital(auntId: Id) {
  const parts = {
    accounts: useLoad(queryPayAccounts, [], { quiet: true, onlyAfterChange: true }),
    card: useLoad(queryBankCard, [auntId], { quiet: true }),
    policies: useLoad(queryPolicies, [auntId], { quiet: true }),
    bookings: useLoad(queryBookings, [auntId], { quiet: true }),
    money: useLoad(queryMoney, [auntId], { quiet: true }),
  };
  /** Asks again for all that is missing, the accounts too, which have no place of their own. */
  const retry = () => loadMissing(...Object.values(parts));
  return { ...parts, retry };
}
