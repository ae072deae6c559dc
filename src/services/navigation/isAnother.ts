import { recordNames } from './routeGroup';

type Values = Record<string, unknown> | null | undefined;

/** What stands under a name such as `id` or `clue.id`, as a text: hosts send numbers and texts. */
const valueOf = (params: object, name: string) =>
  String(name.split('.').reduce<unknown>((held, key) => (held as Values)?.[key], params) ?? '');

/** Whether a route's screen that is open with some parameters is asked for another record by others. */
export const isAnother = (route: string, shown: object = {}, asked: object = {}): boolean =>
  !!recordNames[route]?.some((name) => valueOf(shown, name) !== valueOf(asked, name));
