import { useLayoutEffect, useRef } from 'react';
import { isSameRecord } from '../../services/values/isSameRecord';
import { wholeOf } from '../../services/values/mergedRecord';
import { useLatest } from '../useLatest';

/** A field that was filled by a look-up. */
interface Filled {
  /** What the look-up, or its end, has put there. */
  value: unknown;
  /** What it takes when the number changes to another, or back: the two then change places. */
  instead: unknown;
}

interface Known<Fields> {
  /** The number or photo that stands in the form. */
  present: unknown;
  /** The one to which `filled` belongs: it was looked up last. */
  lookedUp: unknown;
  filled: Map<keyof Fields, Filled>;
  /** What the form held when the present one came. */
  heldBefore: Fields;
}

/** An emptied field is the same as one that never held anything. */
const isStill = (value: unknown, as: unknown) => isSameRecord(value ?? '', as ?? '');

/**
 * Fields that are filled by what was looked up for a number, or read in a photo:
 *
 *     const { turnTo, take } = useLookedUp(values, enter);
 *     function enterPhone(phone: string) {
 *       enter({ phone });
 *       if (turnTo(phone) || !isMobile(phone)) return;
 *       hold(queryName(phone)).then((name) => take(phone, { name }), () => take(phone));
 *     }
 *
 * What was found for a number goes as soon as another one stands there, whatever becomes of its
 * look-up, and what it had replaced comes back. What the user has entered himself stays:
 *
 *     the phone becomes   then                            the name, typed as 小王 before, is
 *     138…01              take('138…01', { name: '王芳' })  王芳
 *     138…0               turnTo gives false              小王
 *     138…01              turnTo gives true: no look-up   王芳
 *
 * `take` without fields is a look-up that failed; one for a former number counts for nothing.
 *
 * `stored` is what a stored record holds for its own number, which brings it back at any time.
 */
export function useLookedUp<Fields extends object>(
  held: Fields,
  enter: (fields: Partial<Fields>) => void,
  stored?: { of: unknown; fields: Partial<Fields> },
) {
  type Name = keyof Fields;
  const known = useRef<Known<Fields>>(undefined);
  // Two calls may follow each other before the form is drawn.
  const now = useRef(held);
  useLayoutEffect(() => {
    now.current = held;
  });

  /** Whether a field is as it was, and those that say one thing together with it. */
  const isUntouched = (name: Name, was: Fields) =>
    (wholeOf(String(name)) as Name[]).every((each) => isStill(now.current[each], was[each]));

  function begin(): Known<Fields> {
    const { of, fields = {} } = stored ?? {};
    const filled = new Map<Name, Filled>();
    for (const [name, value] of Object.entries(fields)) {
      filled.set(name as Name, { value, instead: '' });
    }
    return { present: of, lookedUp: of, filled, heldBefore: held };
  }
  const valuesOf = (filled: Map<Name, Filled>) =>
    Object.fromEntries([...filled].map(([name, { value }]) => [name, value])) as Partial<Fields>;
  function fill(filled: Map<Name, Filled>) {
    if (!filled.size) return;
    const fields = valuesOf(filled);
    now.current = { ...now.current, ...fields };
    enter(fields);
  }

  const take = useLatest((of: unknown, fields?: Partial<Fields>) => {
    const last = known.current;
    if (!last || last.present !== of) return;
    const isMore = last.lookedUp === of;
    const earlier: Known<Fields>['filled'] = isMore ? last.filled : new Map();
    if (!fields) {
      // The same number may be asked for again, and the former one is no slip's any more.
      if (!isMore) known.current = { ...last, lookedUp: undefined, filled: earlier };
      return;
    }
    const filled = new Map<Name, Filled>();
    for (const name of Object.keys(fields) as Name[]) {
      if (!isUntouched(name, last.heldBefore)) continue;
      const instead = (earlier.get(name) ?? { instead: last.heldBefore[name] }).instead;
      filled.set(name, { value: fields[name], instead });
    }
    fill(filled);
    known.current = { ...last, lookedUp: of, filled: new Map([...earlier, ...filled]) };
  });

  const turnTo = useLatest((present: unknown): boolean => {
    const last = (known.current ??= begin());
    const { lookedUp } = last;
    const isKnown = present === lookedUp;
    let { filled } = last;
    if (isKnown !== (last.present === lookedUp)) {
      filled = new Map();
      const found = { ...now.current, ...valuesOf(last.filled) };
      for (const [name, { value, instead }] of last.filled) {
        if (isUntouched(name, found)) filled.set(name, { value: instead, instead: value });
      }
      fill(filled);
    }
    known.current = { present, lookedUp, filled, heldBefore: now.current };
    if (isKnown || !stored || present !== stored.of) return isKnown;
    const missing = Object.entries(stored.fields).filter(([name]) =>
      isUntouched(name as Name, {} as Fields),
    );
    take(present, Object.fromEntries(missing) as Partial<Fields>);
    return true;
  });

  return { turnTo, take };
}
