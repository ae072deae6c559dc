/** Parameters that say whose data a screen shows, such as `id`, `clueId`, `shopCode` or `orderNo`, or which part of it. */
const NAMES_RECORD = /^(id|url|code|messageType)$|(Id|Code|No|Key)$/;

type Params = Record<string, unknown>;

/** Whether a screen that is open with some parameters is asked for something else by others. */
export function isAnother(before: object, now: object): boolean {
  const [shown, asked] = [before, now] as [Params, Params];
  if (shown.isFinished && !asked.isFinished) return true;
  const isNamed = (name: string) =>
    NAMES_RECORD.test(name) || (name === 'type' && shown.type != null);
  return Object.keys(asked).some(
    (name) => isNamed(name) && String(asked[name] ?? '') !== String(shown[name] ?? ''),
  );
}

/** Whether a screen shows a stored record, as a form does that is not for a new one. A launch names a shop for any screen. */
export const hasRecord = (params: object): boolean =>
  Object.entries(params).some(([name, value]) => /^id$|Id$/.test(name) && value != null);
