import deployment from '../../../deployment/settings.json';
import { resources } from '../../../simulator/backend/resources';
import { after, openScreen, tap } from '../../../simulator/phone/openScreen';
import type { Handler } from '../../../simulator/backend/handlers';
import samples from '../../../simulator/phone/routeSamples.json';
import type { RouteName } from '../../services/navigation/routeGroup';
import { lostRows, refuse, type Sending } from './changeRows';

/*
 * Opens every form that changes a stored record, saves it untouched, and looks whether the record
 * goes back as it came. Each record comes twice: as the samples have it, and with odd values laid
 * over it that may well be stored: longer than the field allows, no longer offered, missing.
 * Then each row is changed once, and must go out as well (`changeRows.ts`).
 *
 * A new form gets a line in the table of its kind beside this file. The phone of these tests is
 * set to another zone than the back end's, so that a day that moves is found as well.
 */
export interface EditForm extends Sending {
  route: RouteName;
  /** Laid over those of the samples. */
  params?: object;
  /** The path that the record comes from, or the parameter that hands it over. */
  from: string;
  /** The path at which a record that was handed over is read once more before it is saved. */
  readAt?: string;
  /** What that path answers, where it is not the record itself. */
  readAs?: (record: any) => object;
  /** What the sample record lacks for this form. */
  sample?: object;
  odd: object | string;
  /** Fields that go back under another name, or reckoned otherwise. */
  goesAs?: (record: any) => object;
  /** It sends a part of the record, and the back end keeps the rest. Else nothing may be left out. */
  isPart?: boolean;
}

const isObject = (value: unknown): value is object =>
  !!value && typeof value === 'object' && !Array.isArray(value);

export function laidOver(record: any, odd: unknown): unknown {
  if (!isObject(record) || !isObject(odd)) return odd;
  const fields = Object.entries(odd).map(([name, value]) => [
    name,
    laidOver((record as any)[name], value),
  ]);
  return { ...record, ...Object.fromEntries(fields) };
}

const hosts: Record<string, string> = deployment.hosts;

/** As it travels: pictures have a host, and a number may go back as its text. */
const travelled = (value: unknown) =>
  JSON.parse(
    JSON.stringify(value ?? {}).replace(/sim:\/\/(\w+)/g, (_, host: string) => hosts[host]!),
    (_, part: unknown) => (typeof part === 'number' ? String(part) : part),
  );

async function openForm(form: EditForm, os: 'android' | 'ios', answer: Handler, odd?: unknown) {
  const { route, from, to, sample } = form;
  const over = (stored: unknown) =>
    [sample, odd].reduce((held, values) => (values ? laidOver(held, values) : held), stored);
  let params = { ...(samples as Record<string, any>)[route], ...form.params };
  let record = over(params[from]);
  const isLoaded = from.startsWith('/');
  if (!isLoaded) params = { ...params, [from]: record };
  const backend = await openScreen(route, params, {
    os,
    answers: {
      ...(isLoaded && { [from]: async (call) => (record = over(await resources[from]!(call))) }),
      ...(form.readAt && { [form.readAt]: () => form.readAs?.(record) ?? record }),
      [to]: answer,
    },
  });
  await after(1000);
  return { backend, record };
}

async function saveUntouched(form: EditForm, os: 'android' | 'ios', odd?: unknown) {
  const { to, goesAs, way = [], save = ['保存'] } = form;
  const { backend, record } = await openForm(form, os, ({ body }) => body, odd);
  const came = travelled(record);
  for (const button of [...way, ...save]) await tap(button, 300);
  expect(backend.bodiesTo(to)).toHaveLength(1);
  const sent = travelled(backend.bodiesTo(to)[0]);
  const expected: Record<string, unknown> = { ...(isObject(came) && came), ...goesAs?.(came) };
  // What goes along with the record, and what the form leaves alone.
  const names = Object.keys(form.isPart ? sent : { ...expected, ...sent });
  const kept = names.map((name) => [name, name in expected ? expected[name] : sent[name]]);
  expect(sent).toEqual(Object.fromEntries(kept));
}

export function keepRecords(forms: EditForm[]) {
  describe.each(forms)('$route to $to', (form) => {
    test.each(['android', 'ios'] as const)('%s', async (os) => {
      await saveUntouched(form, os);
      await saveUntouched(form, os, form.odd);
    });
    test('sends what is changed in each row', async () => {
      const { backend } = await openForm(form, 'android', refuse);
      expect(await lostRows(backend, form)).toEqual([]);
    });
  });
}

/** Longer than any field takes. */
export const long = '长'.repeat(1500);
