type Listener = (data?: any) => void;

const listeners = new Map<string, Set<Listener>>();

/** The app-wide publish-and-subscribe channel. */
export const message = {
  /** Gives back the operation that ends the subscription. */
  subscribe(event: string, listener: Listener): () => void {
    const own = listeners.get(event) ?? new Set();
    listeners.set(event, own.add(listener));
    return () => {
      own.delete(listener);
    };
  },
  publish(event: string, data?: unknown): void {
    [...(listeners.get(event) ?? [])].forEach((listener) => listener(data));
  },
};
