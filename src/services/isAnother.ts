/** Parameters that say whose data a screen shows, such as `id`, `clueId`, `shopCode` or `orderNo`. */
const NAMES_RECORD = /^(id|url|code)$|(Id|Code|No|Key)$/;

/** Whether a screen that is open with some parameters is asked for something else by others. */
export function isAnother(before: object, now: object): boolean {
  const [shown, asked] = [before, now] as [Record<string, unknown>, Record<string, unknown>];
  if (shown.isFinished && !asked.isFinished) return true;
  const isNamed = (name: string) =>
    asked[name] != null && (NAMES_RECORD.test(name) || (name === 'type' && shown.type != null));
  return Object.keys(asked).some(
    (name) => isNamed(name) && String(asked[name]) !== String(shown[name]),
  );
}
