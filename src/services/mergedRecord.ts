import { isSameRecord } from './isSameRecord';

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  !!value && Object.getPrototypeOf(value) === Object.prototype;

/** A number may come as its text, and what nobody has entered in three ways. */
const isEqual = (one: unknown, other: unknown) =>
  isSameRecord(one, other) ||
  (![one, other].some((value) => value instanceof Object) &&
    String(one ?? '') === String(other ?? ''));

/** Entries are one by their id; without it, while they hold the same. */
const isOne = (one: unknown, other: unknown) =>
  isRecord(one) && isRecord(other) && one.id && other.id
    ? String(one.id) === String(other.id)
    : isSameRecord(one, other);

const findIn = (list: readonly unknown[], entry: unknown) =>
  list.find((each) => isOne(each, entry));

function mergedList(
  base: readonly unknown[],
  mine: readonly unknown[],
  theirs: readonly unknown[],
) {
  const isHis = (entry: unknown) => !isEqual(findIn(base, entry), entry);
  const kept = mine.filter((entry) => isHis(entry) || findIn(theirs, entry));
  const added = theirs.filter((entry) => !findIn(base, entry) && !findIn(mine, entry));
  return [
    ...kept.map((entry) =>
      mergedRecord(findIn(base, entry), entry, findIn(theirs, entry) ?? entry),
    ),
    ...added,
  ];
}

/**
 * What a user has made (`mine`) of what was stored (`base`), over what a colleague has stored since
 * (`theirs`): fields that he left alone are theirs, what both have changed is his, and of a list he
 * has added and taken out single entries.
 */
export function mergedRecord<Value>(base: unknown, mine: Value, theirs: Value): Value {
  if (isEqual(theirs, base)) return mine;
  if (isEqual(mine, base)) return theirs;
  if (Array.isArray(mine) && Array.isArray(theirs)) {
    return mergedList(Array.isArray(base) ? base : [], mine, theirs) as Value;
  }
  if (!isRecord(mine) || !isRecord(theirs)) return mine;
  const held = isRecord(base) ? base : {};
  const names = Object.keys({ ...theirs, ...mine });
  return Object.fromEntries(
    names.map((name) => [name, mergedRecord(held[name], mine[name], theirs[name])]),
  ) as Value;
}

/** Whether a colleague has changed something that the user has changed otherwise. */
export function isContested(base: unknown, mine: unknown, theirs: unknown): boolean {
  if (isEqual(mine, base) || isEqual(theirs, base) || isEqual(mine, theirs)) return false;
  if (Array.isArray(mine) && Array.isArray(theirs)) return false;
  if (!isRecord(mine) || !isRecord(theirs)) return true;
  const held = isRecord(base) ? base : {};
  return Object.keys(mine).some((name) => isContested(held[name], mine[name], theirs[name]));
}
