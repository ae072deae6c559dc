import { useState } from 'react';
import { isContested, isEqual, mergedRecord } from '../../services/mergedRecord';
import { isSameRecord } from '../../services/isSameRecord';
import { useLatest } from '../useLatest';

type Change<Values> = Partial<Values> | ((held: Values) => Partial<Values>);

/** What the user calls the fields of a record, or says of one that a colleague has changed. */
export type Labels<Values> = {
  readonly [Name in keyof Values]?: string | ((now: Values[Name]) => string);
};

/**
 * The fields that the user has changed: what he has made, and of what. What he has `sent` since may
 * be stored, though the answer was lost.
 */
type Entered<Values> = {
  [Name in keyof Values]?: { mine: Values[Name]; base: Values[Name]; sent?: Values[Name] };
};

/** What stands in the form: the user's changes, over what is stored. */
function withEntered<Values extends object>(kept: Values, entered: Entered<Values>): Values {
  const bases = { ...kept };
  const sents = { ...kept };
  const values = { ...kept };
  for (const name in entered) {
    const { mine, base, sent = base } = entered[name]!;
    bases[name] = base;
    sents[name] = sent;
    values[name] = mine;
  }
  return mergedRecord(sents, values, mergedRecord(bases, sents, kept));
}

/** What was stored meanwhile, and what the form had opened with by then. */
type Stored<Values> = {
  [Name in keyof Values]?: { value: Values[Name]; over: Values[Name] };
};

/** A field that was read anew since is shown as it was read. */
function withStored<Values extends object>(opened: Values, stored: Stored<Values>): Values {
  const kept = { ...opened };
  for (const name in stored) {
    const { value, over } = stored[name]!;
    if (isSameRecord(opened[name], over)) kept[name] = value;
  }
  return kept;
}

/**
 * What the user makes of a record that may change meanwhile: what he has not touched follows it.
 * For `useForm`, and for a sheet that changes a record without being a screen.
 */
export function useEntered<Values extends object>(
  start: Values | (() => Values),
  labels: Labels<Values> = {},
) {
  const [first] = useState(start);
  const [stored, setStored] = useState<Stored<Values>>({});
  const [entered, setEntered] = useState<Entered<Values>>({});
  const opened: Values = start instanceof Function ? first : start;
  const kept = withStored(opened, stored);
  const values = withEntered(kept, entered);

  const enter = useLatest((change: Change<Values>) =>
    setEntered((held) => {
      const fields = change instanceof Function ? change(withEntered(kept, held)) : change;
      const next = { ...held };
      for (const name in fields) {
        const last = held[name];
        const now = kept[name];
        const mine = fields[name]!;
        // It was not read anew since, or he is still to be told of a colleague's change.
        const goesOn =
          last && (isSameRecord(last.base, now) || isContested(last.base, last.mine, now));
        next[name] = goesOn ? { ...last, mine } : { mine, base: now };
      }
      return next;
    }),
  );
  /** Takes over what is stored by now, which is no change of the user's. */
  const settle = useLatest((fields: Partial<Values>) => {
    const names = Object.keys(fields) as (keyof Values)[];
    const now = names.map((name) => [name, { value: fields[name], over: opened[name] }]);
    setStored((held) => ({ ...held, ...Object.fromEntries(now) }));
    setEntered((held) => {
      const left = { ...held };
      const shown = withEntered(kept, held);
      for (const name of names) {
        if (isSameRecord(shown[name], fields[name])) delete left[name];
        else if (held[name]) left[name] = { mine: shown[name], base: fields[name]! };
      }
      return left;
    });
  });

  /** The values go out as they are now. */
  const noteSent = () =>
    setEntered((held) => {
      const shown = withEntered(kept, held);
      const next = { ...held };
      for (const name in held) {
        next[name] = { mine: shown[name], base: kept[name], sent: values[name] };
      }
      return next;
    });

  /** What a colleague has changed as well. Once the user knows it, his own takes its place. */
  function contested(): string | undefined {
    const names = (Object.keys(labels) as (keyof Values)[]).filter((field) => {
      const own = entered[field];
      if (!own) return false;
      const { mine, base, sent = base } = own;
      const known = [base, sent];
      const now = kept[field];
      return (
        !known.some((each) => isEqual(each, now)) &&
        known.some((each) => isContested(each, mine, now))
      );
    });
    if (!names.length) return undefined;
    setEntered((held) => {
      const known = names.map((field) => [field, { mine: values[field], base: kept[field] }]);
      return { ...held, ...Object.fromEntries(known) };
    });
    const changes = names.map((field) => {
      const now = kept[field];
      const label = labels[field];
      if (typeof label === 'function') return label(now);
      if (now instanceof Object) return `${label}改了`;
      return `${label}${now ? `改为“${now}”` : '清空了'}`;
    });
    return `同事刚刚把${changes.join('，')}，请核对后再保存`;
  }

  return { values, kept, enter, settle, noteSent, contested };
}
