import { holds, isEqual } from '../../services/values/mergedRecord';

/** What the user calls the fields of a record, or says of one that a colleague has changed. */
export type Labels<Values> = {
  readonly [Name in keyof Values]?: Label<Values[Name]>;
};
/** A record within the form whose fields are entered one by one has labels for these. */
type Label<Value> = string | ((now: Value) => string) | Labels<NonNullable<Value>>;

/**
 * What the user has made of a field, such as a number that was stored as 138:
 *
 *     step                                  mine  known  sent
 *     he types 139                          139   138    138
 *     it goes out, and no answer comes      139   138    139
 *     he types 138 again                    138   138    139   which is a change: 139 may be stored
 *     he is told of a colleague's 136       138   136    136   and the next save puts 138 there
 */
export interface Change<Value> {
  mine: Value;
  /** What he knows to be stored. */
  known: Value;
  /** What may be stored as well, since he has sent it: the same until then. */
  sent: Value;
}

export type Changes<Values> = { [Name in keyof Values]?: Change<Values[Name]> };

/** What a colleague has made of a field: there are no words for one without a label. */
function newsOf(now: any, label?: string | ((now: any) => string)): string {
  if (typeof label === 'function') return label(now);
  if (!label) return '';
  if (now instanceof Object) return `${label}改了`;
  return `${label}${now ? `改为“${now}”` : '清空了'}`;
}

/** Whether a change is one. What was put back after it had been sent still is. */
export const differs = (change?: Change<unknown>): boolean =>
  !!change && !(isEqual(change.mine, change.known) && isEqual(change.mine, change.sent));

/** The fields that the user has changed of a record within the form. */
function changesWithin({ mine, known, sent }: Change<any>): Changes<any> {
  const changes: Changes<any> = {};
  for (const name in mine) {
    const own = { mine: mine[name], known: known?.[name], sent: sent?.[name] };
    if (differs(own)) changes[name] = own;
  }
  return changes;
}

/** The fields that the user has changed, and a colleague as well. */
export const contestedIn = <Values extends object>(
  labels: Labels<Values>,
  changes: Changes<Values>,
  stored: Values,
): { name: keyof Values; words: string }[] =>
  (Object.keys({ ...labels, ...changes }) as (keyof Values)[]).flatMap((name) => {
    const change = changes[name];
    const now = stored[name];
    const label: Label<any> | undefined = labels[name];
    // Of lists both keep their entries.
    if (!change || Array.isArray(change.mine)) return [];
    // Of a record that he has chosen, such as an account, less may be stored than he was offered.
    if (Object.values(change).some((each) => holds(each, now))) return [];
    if (typeof label !== 'object') return { name, words: newsOf(now, label) };
    const within = contestedIn(label, changesWithin(change), now ?? {});
    return within.map(({ words }) => ({ name, words }));
  });

export const wordsOf = (fields: { words: string }[]): string =>
  fields.flatMap(({ words }) => words || []).join('，');
