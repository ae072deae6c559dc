import type { Failure } from './failure';
import { NETWORK_FAILURE } from './request/envelope';

/** What the user reads of a refusal: why, such as a lead that a colleague has deleted, or these words where nobody says it. */
export const reasonOr =
  (words: string) =>
  ({ message }: Failure): string =>
    message && message !== NETWORK_FAILURE ? message : words;
