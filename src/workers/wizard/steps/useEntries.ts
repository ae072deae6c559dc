import { useLatest } from '../../../kit/useLatest';

/**
 * What a screen for one entry of a list hands back, put into the list as it is
 * by then. `change` gets a new list each time.
 */
export function useEntries<Entry>(entries: Entry[], change: (entries: Entry[]) => void) {
  const onSave = useLatest((entry: Entry, index: number) =>
    change(
      entries[index]
        ? entries.map((held, position) => (position === index ? entry : held))
        : [...entries, entry],
    ),
  );
  const onDelete = useLatest((_entry: Entry, index: number) =>
    change(entries.filter((_, position) => position !== index)),
  );
  return { onSave, onDelete };
}
