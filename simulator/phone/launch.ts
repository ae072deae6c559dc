import { iphones, type IphoneModel } from './iphones';
import type { PhoneOptions } from './phone';

/** Nobody serves the files that samples name: on a page the simulated hosts do. */
const withServed = (text: string) =>
  typeof location === 'undefined'
    ? text
    : text.replaceAll('https://example.com/', `${location.origin}/hosts/objectStore/`);

const readJson = (given: string): unknown => {
  const text = withServed(given);
  try {
    const value: unknown = JSON.parse(text);
    // A long id would lose its last digits.
    return Number.isInteger(value) && !Number.isSafeInteger(value) ? text : value;
  } catch {
    return text;
  }
};

/** An iPhone's host names no first route: it opens the screen as a deep link above `Home`, signed in. */
function deepLink({ initialroute, id }: Record<string, unknown>) {
  if (!initialroute || initialroute === 'Login') return {};
  return {
    token: 'sample',
    ...(initialroute !== 'Home' && { schemeRoute: initialroute, schemeId: id }),
  };
}

/**
 * The page's query is the host's launch: `os`, the switches of the simulation
 * (`sim.…`), and every other field a launch property.
 */
export function readLaunch(query: string, publicKey: string) {
  const fields = new URLSearchParams(query);
  const os = fields.get('os') === 'ios' ? 'ios' : 'android';
  const phone: Partial<PhoneOptions> = { os };
  const model = fields.get('sim.model') ?? '';
  if (model in iphones) phone.model = model as IphoneModel;
  if (fields.has('sim.version')) phone.version = fields.get('sim.version')!;
  if (fields.get('sim.package') === 'default') phone.package = 'default';
  if (fields.has('sim.lack')) phone.lack = fields.get('sim.lack')!.split(',').filter(Boolean);
  if (fields.has('sim.backend')) phone.backend = fields.get('sim.backend')!;

  const given = Object.fromEntries(
    [...fields]
      .filter(([name]) => name !== 'os' && !name.startsWith('sim.'))
      .map(([name, text]) => [name, readJson(text)]),
  );
  // The component gallery under a name that says what it is.
  if (given.initialroute === 'ComponentPage') given.initialroute = 'TestModule';
  const hostLogin =
    os === 'android'
      ? {
          token: 'sample',
          initialroute: 'Home',
          currentUserCode: 'E1001',
          currentUserName: '王店长',
          auntCallName: '家政员',
          shopCode: 'S1001',
        }
      : deepLink(given);
  const appConfig = {
    companyId: os === 'android' ? 'C1001' : '',
    appName: '家政管理',
    appConfigName: 'quelo_hvr',
    keyId: 1,
    publicKey,
    mainThemeColor: '#3271F6',
    ...(given.appConfig as object),
  };
  const properties: Record<string, unknown> = { ...hostLogin, ...given, appConfig };
  if (os === 'android' && typeof properties.token === 'string') phone.token = properties.token;
  return { phone, properties };
}
