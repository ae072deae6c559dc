/*
 * What was changed, by the records that a request is about: "/b/clue/update" has
 * changed "clue", and whatever shows an answer of "/b/clue/…" is out of date.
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
  contract: ['aunt', 'auntworkschedule', 'clue', 'shopbookkeep'],
  contractassignrecord: ['auntworkschedule', 'clue', 'contract'],
  courseinfo: ['cloud'],
  courselive: ['courseinfo'],
  coursestudentclue: ['coursestudentrel'],
  customeraddress: ['customer'],
  customerofflineaccount: ['customer'],
  eleccontract: ['contract'],
  order: [
    'actionlog',
    'cleanserviceorder',
    'clue',
    'consumerpackage',
    'courseinfo',
    'coursestudentrel',
    'customer',
  ],
  orderaddress: ['order'],
  // What was bought.
  pay: [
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

/** How the paths of changes begin: with a verb, or with the setting that is stored. Sharing something, or counting a tap, changes no record. */
const CHANGING =
  /^(appLaunchPicture|articleCareLink|blackListSharePlanToggle|invalidCustomerShare|shareAuntContact)|^(follow\/|custom\/)?(actRecruit|add|apply|assign|batch|bind|build|buy|cancel|certificateSubmit|change|choice|complete|create(?!ShareToken)|deal|deduct|del|edit|finish|focus|give|insuranceOrder|integral|matchJoin|modify|obsolete|pay|perfect|recharge|reCreate|recommend|register|remove|reset|resumeFeedback|save|second|send|sett|sign(?!Valid)|start|stop|update|withdraw|alipay)/;

/** Counted, since a phone's clock may be set back. */
let count = 0;
const changes = new Map<string, Moment>();
let seen: Set<string> | undefined;

interface Moment {
  count: number;
  time: number;
}

export const present = (): Moment => ({ count: ++count, time: Date.now() });

function partsOf(url: string): [records: string, operation: string] {
  const [, records = '', operation = ''] = /\/(?:b|c|core|cor)\/([^/?]+)\/([^?]*)/.exec(url) ?? [];
  return [records.toLowerCase(), operation];
}

/** Runs a question and gives its answer with the records that it asks for. */
export function observe<Answer>(ask: () => Promise<Answer>): [Promise<Answer>, Set<string>] {
  const outer = seen;
  const records = new Set<string>();
  seen = records;
  try {
    return [ask(), records];
  } finally {
    seen = outer;
  }
}

/** Takes note that records were changed, also by what no request told. */
export function tellChanged(records: string): void {
  for (const each of [records, ...(alsoChanged[records] ?? [])]) changes.set(each, present());
}

/** How the paths begin that do their work once more when they are sent once more. */
const ADDING =
  /^(follow\/|custom\/)?(add|alipay|apply|batchChange|bind|build|buy|changeAssign|create|deduct|give|insuranceOrder|integral|matchJoin|pay|recharge|reCreate|recommend|register|send|sign$|withdraw)/;

/** What a shared code or link stands for, and pictures: nobody sees it, and a second one does no harm. */
const HIDDEN = /^(contentmapping|shorturl|upload)$/;

/** Whether a request to this address changes something. */
export function isChange(url: string): boolean {
  const [records, operation] = partsOf(url);
  return CHANGING.test(operation) && !HIDDEN.test(records);
}

const unanswered = new WeakSet<object>();
/** Changes to which no answer came, and whether they would be made twice by a further try. */
const unsure = new WeakMap<object, boolean>();
const watchers = new Set<() => void>();

/** Has what is in front read again, once the back end's lists know of it, what has just changed. */
export const renewShown = (): void => watchers.forEach((watcher) => watcher());

/** Marks the failure of a request to which no usable answer came. */
export function markUnanswered<Failure extends object>(failure: Failure): Failure {
  unanswered.add(failure);
  return failure;
}

/** Whether no usable answer came, which is no refusal. */
export const isUnanswered = (failure: unknown): boolean => unanswered.has(failure as object);

/** Whether what failed may have been done all the same. */
export const mayBeDone = (failure: unknown): boolean => unsure.has(failure as object);

/** Whether it would then be done twice by a further try. */
export const mayBeDoneTwice = (failure: unknown): boolean => !!unsure.get(failure as object);

/** Runs when something may have changed behind the back of the screen in front. */
export function watchChanges(watcher: () => void): () => void {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}

/** Told of each request before it goes out; gives what is to be told of its end. */
export function noteRequest(url: string, params?: object | null): (failure?: unknown) => void {
  const [records, operation] = partsOf(url);
  if (seen) {
    seen.add(records);
    return () => {};
  }
  return (failure) => {
    const isLost = isUnanswered(failure);
    if (!isChange(url) || (failure && !isLost)) return;
    tellChanged(records);
    if (!isLost) return;
    const isNew = operation.startsWith('save') && !(params as { id?: unknown } | null)?.id;
    unsure.set(failure as object, isNew || ADDING.test(operation));
    renewShown();
  };
}

/**
 * Milliseconds until an answer about these records can be read again, if any of
 * them has changed since it was asked.
 */
export function outdatedIn(records: Iterable<string>, asked: Moment): number | undefined {
  const waits = [...records].flatMap((each) => {
    const changed = changes.get(each);
    if (!changed) return [];
    const early = asked.time - changed.time;
    const isKnown = changed.count < asked.count && !(early >= 0 && early < SETTLING);
    const settling = changed.time + SETTLING - Date.now();
    return isKnown ? [] : [Math.min(Math.max(settling, 0), SETTLING)];
  });
  return waits.length ? Math.max(...waits) : undefined;
}
