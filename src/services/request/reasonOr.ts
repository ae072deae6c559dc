import type { Failure } from '../failure';
import { NETWORK_FAILURE } from './envelope';

/**
 * What the user reads of a failure: why, such as a lead that a colleague has deleted, or these words
 * where nobody says it. An answer that did not come is the network's fault.
 */
export const reasonOr =
  (words: string) =>
  ({ message, isUnanswered }: Failure): string =>
    isUnanswered || (message && message !== NETWORK_FAILURE) ? message : words;
