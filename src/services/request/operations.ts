import type { Address } from './address';

/*
 * What a request does, by its path. "/b/clue/createFollow" changes the records
 * "clue", and would add once more when it is sent once more: so it is with all that
 * is not known to do less. What a path doesn't say is said where the request stands:
 *
 *     export const countTap = (id: Id) => request.post(asQuery('/b/toolad/click'), { id });
 *     export const followOrder = (id: Id) => request.post(repeatable('/b/collaorder/focus'), { id });
 */

/** How the paths of questions begin. */
const ASKING = /^(?:query|get|find|list|search|check|count)/;

/** How the paths begin that leave the same when they are sent again. */
const SETTING = /^(?:update|modify|edit|reset|assign|start|stop|finish|complete|cancel|remove|del)/;

const questions = new Set<string>();
const repeatables = new Set<string>();

export const urlOf = (address: Address) => (typeof address === 'string' ? address : address.url);

/** Marks a request that changes nothing that anybody is shown, such as one that counts a tap. */
export function asQuery<Marked extends Address>(address: Marked): Marked {
  questions.add(urlOf(address));
  return address;
}

/** Marks a change that leaves the same when it is sent again. */
export function repeatable<Marked extends Address>(address: Marked): Marked {
  repeatables.add(urlOf(address));
  return address;
}

/** The records that a path is about, and what it does: "clue" and "createFollow". */
export function partsOf(url: string): [records: string, operation: string] {
  const path = url.replace(/^https?:\/\/[^/]+|\?.*$/g, '');
  const [, records = '', ...rest] = path.split('/').filter(Boolean);
  return [records.toLowerCase(), rest.at(-1) ?? ''];
}

export const isChange = (method: string, url: string): boolean =>
  method !== 'GET' && !questions.has(url) && !ASKING.test(partsOf(url)[1]);

/** Whether it may be asked once more unseen. A check may have used up the code that it is about. */
export function isAskedAtWill(url: string): boolean {
  const [, operation] = partsOf(url);
  return ASKING.test(operation) && !operation.startsWith('check');
}

/** Whether it leaves the same when it is sent again. What is saved under its id is not added. */
export function isRepeatable(url: string, params?: object | null): boolean {
  const [, operation] = partsOf(url);
  const isKnown = operation.startsWith('save') && !!(params as { id?: unknown } | null)?.id;
  return isKnown || SETTING.test(operation) || repeatables.has(url);
}
