import { ofLogin, whileItHolds } from '../login/session';

/** By what they change: each ends with the last one that was sent for it. */
const turns = ofLogin(() => new Map<string, Promise<unknown>>());

/**
 * Sends what changes one thing one after the other, from whatever screen it comes. None goes out in
 * the name of whoever has signed in since.
 */
export function inTurn<Answer>(thing: string, send: () => Promise<Answer>): Promise<Answer> {
  const held = turns();
  const answer = whileItHolds(async () => held.get(thing)).then(send);
  const end = answer.then(
    () => {},
    () => {},
  );
  held.set(thing, end);
  return answer;
}
