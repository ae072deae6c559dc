import type { Load } from '../kit/loading/useLoad';
import { useSend } from '../kit/sending/useSend';

/** Opens a choice of what was loaded. What could not be had is asked again first. */
export function useOffer<Value>(
  from: Load<Value>,
  ask: () => Promise<Value>,
  offer: (found: Value) => void,
): () => void {
  const { send: askAndOffer } = useSend({
    send: ask,
    stays: true,
    next: (found) => {
      from.setValue(found);
      offer(found);
    },
  });
  return () => (from.value ? offer(from.value) : void askAndOffer());
}
