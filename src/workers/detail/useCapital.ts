import { useCallback } from 'react';
import { useLoad, useLoadAtFocus } from '../../kit/useLoad';
import type { Id } from '../../services/request/sent';
import { queryPayAccounts } from '../../shared/books/api';
import { queryBankCard, queryBookings, queryMoney, queryPolicies } from '../api';

/** Each part of the screen says itself that it could not be loaded. */
const quietly = { failed: '' };

/** What a worker is paid on, insured by and booked for. */
export function useCapital(auntId: Id, auntName?: string) {
  return {
    accounts: useLoad(queryPayAccounts, quietly),
    card: useLoadAtFocus(
      useCallback(() => queryBankCard(auntId), [auntId]),
      quietly,
    ),
    policies: useLoadAtFocus(
      // Without a name the insurer would answer with everybody's.
      useCallback(async () => (auntName ? queryPolicies(auntName) : null), [auntName]),
      quietly,
    ),
    bookings: useLoadAtFocus(
      useCallback(() => queryBookings(auntId), [auntId]),
      quietly,
    ),
    money: useLoadAtFocus(
      useCallback(() => queryMoney(auntId), [auntId]),
      quietly,
    ),
  };
}
