import { isChange, isRepeatable, partsOf } from './operations';
import type { Failure } from '../failure';

/*
 * Answers are stale once the records were changed that they are about: after
 * "/b/clue/update" whatever shows an answer of "/b/clue/…" fetches it again.
 */

/** Milliseconds after which the back end's lists know of a change. */
const SETTLING = 1000;

/** What a change of these records changes in others. */
const alsoChanged: Record<string, readonly string[]> = {
  aunt: ['collaorder', 'shopsms'],
  auntcomment: ['aunt'],
  auntexaminecert: ['coursestudentrel', 'order'],
  auntworkschedule: ['aunt'],
  cleanserviceorder: ['actionlog', 'clue', 'consumerpackage', 'order'],
  clue: ['microwebsitevisit', 'shopsms'],
  clueinterview: ['clue'],
  contract: ['aunt', 'auntworkschedule', 'clue', 'shopbookkeep', 'taskremind'],
  contractassignrecord: ['aunt', 'auntworkschedule', 'clue', 'contract'],
  courseinfo: ['cloud'],
  courselive: ['courseinfo'],
  coursestudentclue: ['coursestudentrel'],
  customeraddress: ['customer'],
  customerofflineaccount: ['customer', 'shopbookkeep'],
  eleccontract: ['contract'],
  // His post.
  employee: ['powergroup'],
  // How workers are reported.
  mofcom: ['aunt'],
  order: [
    'actionlog',
    'cleanserviceorder',
    'clue',
    'consumerpackage',
    'courseinfo',
    'coursestudentrel',
    'customer',
    'customerofflineaccount',
  ],
  orderaddress: ['order'],
  // What was bought.
  pay: [
    'acct',
    'auntexaminecert',
    'coursestudentrel',
    'courseinfo',
    'customerofflineaccount',
    'eleccontract',
    'insurance',
    'lawyer',
    'order',
    'report',
    'resourcecenter',
    'shopbookkeep',
    'shopsms',
  ],
  powergroup: ['employee'],
  product: ['serviceproject'],
  report: ['resourcecenter'],
  serviceproject: ['product'],
  // Its colour.
  shop: ['shoptemplate'],
  shopbookkeep: ['acct', 'clue', 'contract'],
  // How contracts are signed.
  shopcontract: ['systemconfig'],
  shoptemplate: ['shop'],
  sign: ['integralrecord'],
  systemconfig: ['shop'],
};

/** A point in time. Counted as well, since a phone's clock may be set back. */
interface Moment {
  count: number;
  time: number;
}

let count = 0;
const now = (): Moment => ({ count: ++count, time: Date.now() });

/** When records were last changed. */
const changed = new Map<string, Moment>();

/** What these records are, and all that changes with them. */
export const affected = (records: string): readonly string[] => [
  records,
  ...(alsoChanged[records] ?? []),
];

/** Makes the answers stale that are about these records. Requests do so by themselves. */
export function invalidate(records: string): void {
  for (const each of affected(records)) changed.set(each, now());
}

/** What a screen has asked. */
export interface Query {
  /** What it is about, each with the one of them that it asks for, or with nothing for all. */
  records: ReadonlyMap<string, string | undefined>;
  asked: Moment;
}

let running: Map<string, string | undefined> | undefined;

/** The record or person that a question names. A page of a list shows others as well. */
function namedIn(params?: object | null): string | undefined {
  const { id, userId, idCard, pageNum } = (params ?? {}) as Record<string, unknown>;
  const one = id || userId || idCard;
  return one && pageNum === undefined ? String(one) : undefined;
}

/** Asks, and takes note of what the requests are about that go out at once. */
export function runQuery<Answer>(ask: () => Promise<Answer>): [Promise<Answer>, Query] {
  const outer = running;
  const records = new Map<string, string | undefined>();
  const query = { records, asked: now() };
  running = records;
  try {
    return [ask(), query];
  } finally {
    running = outer;
  }
}

/**
 * Milliseconds until a stale answer can be fetched again, when the back end's lists
 * know of the change. Nothing while it is fresh.
 */
export function refetchIn({ records, asked }: Query): number | undefined {
  const waits = [...records.keys()].flatMap((each) => {
    const change = changed.get(each);
    if (!change) return [];
    const early = asked.time - change.time;
    const isKnown = change.count < asked.count && !(early >= 0 && early < SETTLING);
    const settling = change.time + SETTLING - Date.now();
    return isKnown ? [] : [Math.min(Math.max(settling, 0), SETTLING)];
  });
  return waits.length ? Math.max(...waits) : undefined;
}

const refetchers = new Set<() => void>();

/** Has the screen in front fetch its stale answers again, which others do when they are back in front. */
export const refetchShown = (): void => refetchers.forEach((refetch) => refetch());

/** Runs at each `refetchShown`. */
export function onRefetch(refetch: () => void): () => void {
  refetchers.add(refetch);
  return () => void refetchers.delete(refetch);
}

/** Told of each request before it goes out; gives what is to be told of its end. */
export function noteRequest(
  method: string,
  url: string,
  params?: object | null,
): (failure?: Failure) => void {
  const [records] = partsOf(url);
  if (running) {
    const one = namedIn(params);
    const isAlone = !running.has(records) || running.get(records) === one;
    running.set(records, isAlone ? one : undefined);
    return () => {};
  }
  return (failure) => {
    if (!isChange(method, url) || (failure && !failure.isUnanswered)) return;
    invalidate(records);
    if (!failure) return;
    failure.lostChange = { records, isRepeatable: isRepeatable(url, params) };
    refetchShown();
  };
}
