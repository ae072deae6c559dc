import { useState } from 'react';
import { useNewest } from '../../kit/useNewest';

/** A value that each load replaces; a failed one leaves it in silence. */
export function useLoaded<T>(initial: T, load: () => Promise<T>): [T, () => void] {
  const [value, setValue] = useState(initial);
  const newest = useNewest();
  return [value, () => void newest(load()).then(setValue, () => {})];
}
