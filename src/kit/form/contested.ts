import { holds, isEqual } from '../../services/mergedRecord';

/** What the user calls the fields of a record, or says of one that a colleague has changed. */
export type Labels<Values> = {
  readonly [Name in keyof Values]?: Label<Values[Name]>;
};
/** A record within the form whose fields are entered one by one has labels for these. */
type Label<Value> = string | ((now: Value) => string) | Labels<NonNullable<Value>>;

/** What the user has made of a field, and what he knows to be stored there: as it was, then as he has sent it. */
export interface Change<Value> {
  mine: Value;
  known: [Value] | [Value, Value];
}

export type Changes<Values> = { [Name in keyof Values]?: Change<Values[Name]> };

/** What a colleague has made of a field meanwhile: no words for one without a label, undefined if nothing. */
function newsOf({ mine, known }: Change<any>, now: any, label?: Label<any>): string | undefined {
  // Of lists both keep their entries.
  if (Array.isArray(mine)) return undefined;
  // Of a record that he has chosen, such as an account, less may be stored than he was offered.
  if ([mine, ...known].some((each) => holds(each, now))) return undefined;
  if (typeof label === 'function') return label(now);
  if (typeof label === 'object') {
    const within = contestedIn(label, changesWithin(mine, known), now ?? {});
    return within.length ? wordsOf(within) : undefined;
  }
  if (!label) return '';
  if (now instanceof Object) return `${label}改了`;
  return `${label}${now ? `改为“${now}”` : '清空了'}`;
}

/** The fields that the user has changed of a record within the form. */
function changesWithin(mine: any, known: any[]): Changes<any> {
  const fields = Object.keys(mine).map((name) => {
    const own = { mine: mine[name], known: known.map((each) => each?.[name]) };
    return [name, own] as [string, Change<unknown>];
  });
  return Object.fromEntries(
    fields.filter(([, own]) => own.known.some((each) => !isEqual(each, own.mine))),
  );
}

/** The fields that the user has changed, and a colleague as well. */
export const contestedIn = <Values extends object>(
  labels: Labels<Values>,
  changes: Changes<Values>,
  stored: Values,
): { name: keyof Values; words: string }[] =>
  (Object.keys({ ...labels, ...changes }) as (keyof Values)[]).flatMap((name) => {
    const words = changes[name] && newsOf(changes[name], stored[name], labels[name]);
    return words === undefined ? [] : { name, words };
  });

export const wordsOf = (fields: { words: string }[]): string =>
  fields.flatMap(({ words }) => words || []).join('，');
