import { useState } from 'react';

/**
 * State that the user changes here and the owner replaces: `follow` gives it
 * anew whenever the content of `given` changes. Owners pass fresh lists at
 * every drawing, and change held ones in place, so identity tells nothing.
 */
export function useFollowedState<State>(given: unknown, follow: (held?: State) => State) {
  const content = JSON.stringify(given);
  const [held, setHeld] = useState(() => ({ content, state: follow() }));
  let { state } = held;
  if (held.content !== content) {
    state = follow(state);
    setHeld({ content, state });
  }
  const setState = (next: State | ((held: State) => State)) =>
    setHeld((now) => ({ ...now, state: next instanceof Function ? next(now.state) : next }));
  return [state, setState] as const;
}
