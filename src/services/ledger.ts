import { refetchIn, type Query } from './request/changes';
import { ofLogin } from './session';

/** What is sent or bought, told apart by its values: the operation, its record or person, the goods. */
export type Matter = readonly unknown[];

/** Something that was sent and has not been seen to end. */
export interface OpenMatter {
  /** The records that show how it ended. */
  records: readonly string[];
  /** Whether the user sees it on the screen of that name, once that has read them. By default on any. */
  isSeenOn?: (screen?: string) => boolean;
  /** The user has seen how it ended. */
  isSeen?: boolean;
}

/**
 * What the login has sent and not seen to end: changes whose answer was lost, and
 * orders to pay. It outlives the screens, so that whoever comes back and sends the
 * same again is asked first, or is told how it ended.
 */
const ledger = ofLogin(() => new Map<string, OpenMatter>());

const keyOf = (matter: Matter) => JSON.stringify(matter);

export const findOpen = (matter: Matter): OpenMatter | undefined => ledger().get(keyOf(matter));

export const keepOpen = (matter: Matter, open: OpenMatter): unknown =>
  ledger().set(keyOf(matter), open);

export const settle = (matter: Matter): boolean => ledger().delete(keyOf(matter));

/**
 * Told of each answer that a screen shows. A stale one doesn't tell how anything ended,
 * and one about another record or person not how this did.
 */
export function noteShown(query: Query, screen?: string): void {
  if (refetchIn(query) !== undefined) return;
  for (const [matter, open] of ledger()) {
    const isAbout = open.records.some(
      (records) => query.records.has(records) && matter.includes(query.records.get(records) ?? ''),
    );
    if (isAbout && (open.isSeenOn?.(screen) ?? true)) open.isSeen = true;
  }
}
