import { deviceStorage } from './deviceStorage';
import { globalValueConfig } from './globalValueConfig';
import type { Id } from './request/sent';
import { ofLogin } from './session';

/** What is sent or bought, told apart by its values: the operation, its record or person, the goods. */
export type Matter = readonly unknown[];

/** Something that was sent and has not been seen to end. */
export interface OpenMatter {
  /** Of an order to pay. */
  id?: Id | Promise<Id>;
  /** The user knows that it was paid. */
  isTold?: boolean;
  since?: number;
}

/** Milliseconds after which nobody means the same any more: a week. */
const LONGEST = 7 * 24 * 3600_000;

const storageKey = globalValueConfig.userCacheKey.OpenMatters;

/** A short sign for the matter, since what was typed is nobody else's business. */
function keyOf(matter: Matter): string {
  let [a, b] = [0x9e3779b9, 0x85ebca6b];
  for (const sign of JSON.stringify(matter)) {
    a = Math.imul(a ^ sign.codePointAt(0)!, 0x27d4eb2f);
    b = Math.imul(b ^ sign.codePointAt(0)!, 0x165667b1) ^ (a >>> 15);
  }
  return `${(a >>> 0).toString(36)}${(b >>> 0).toString(36)}`;
}

async function readStored(): Promise<[string, OpenMatter][]> {
  const stored: [string, OpenMatter][] = JSON.parse((await deviceStorage.get(storageKey)) ?? '[]');
  return stored.filter(([, { since }]) => Date.now() - Number(since) < LONGEST);
}

/**
 * What the login has sent and not seen to end: changes without an answer, and orders to
 * pay. It outlives the screens and the app, so that whoever comes back and sends the
 * same again is asked first, or is told how it ended.
 */
const ledger = ofLogin(() => {
  const open = new Map<string, OpenMatter>();
  const read = readStored().then(
    (stored) => stored.forEach(([key, matter]) => open.has(key) || open.set(key, matter)),
    () => {},
  );
  return { open, read };
});

/** Storage that fails leaves it in memory. */
async function store(): Promise<void> {
  const { open, read } = ledger();
  await read;
  // An order whose number has not come can't be found again, and is paid by nobody.
  const kept = [...open].filter(([, { id }]) => !(id instanceof Promise));
  await deviceStorage.set(storageKey, JSON.stringify(kept)).catch(() => {});
}

/** Done once what an earlier run of the app has left open is known. */
export const whenKnown = (): Promise<void> => ledger().read;

export const findOpen = (matter: Matter): OpenMatter | undefined =>
  ledger().open.get(keyOf(matter));

export function keepOpen(matter: Matter, open: OpenMatter = {}): void {
  ledger().open.set(keyOf(matter), Object.assign(open, { since: Date.now() }));
  void store();
}

export function settle(matter: Matter): void {
  if (ledger().open.delete(keyOf(matter))) void store();
}
