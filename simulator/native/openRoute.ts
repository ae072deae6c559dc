import vm from 'node:vm';
import { settings } from '../../src/config/settings';
import { createBackend } from '../backend/server';
import { forgetDeviceMemory } from '../phone/deviceMemory';
import { readLaunch } from '../phone/launch';
import { phone, type PhoneOS } from '../phone/phone';
import { Clock } from './clock';
import { loadLayout } from './layout';
import { dimensions, nativeModules, silentModule, worklets } from './modules';
import { FOLDED, SCREEN, UNFOLDED, Views, type NativeView } from './views';

/** What Node.js has in every context, and the phones' engine lacks. */
const LACKING = `
  delete globalThis.SharedArrayBuffer;
  delete globalThis.Atomics;
  delete globalThis.WebAssembly;
  for (const name of ['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter'])
    delete Intl[name];
  for (const name of ['drop', 'every', 'filter', 'find', 'flatMap', 'forEach', 'map', 'reduce', 'some', 'take', 'toArray'])
    delete Object.getPrototypeOf(Object.getPrototypeOf([].values()))[name];
  delete globalThis.Iterator;
  delete Array.fromAsync;
  delete Array.prototype.toSorted;
  delete Object.groupBy;
  delete Map.groupBy;
  {
    // Neither 2026/12/05 nor Dec 5, 2026 is a date there.
    const read = (given) => (/\\/|^[A-Z][a-z]+ \\d/.test(given) ? NaN : given);
    const { parse } = Date;
    Date.parse = (text) => parse(read(text));
    Date = new Proxy(Date, {
      construct: (made, given, asked) => Reflect.construct(made, given.map(read), asked),
    });
  }
`;

/** Views of the host, which the toolkit knows only from it. */
const HOST_VIEWS = ['CustomMapView', 'CustomPdfView', 'CustomPopTabView', 'RCTVideo'];

const layout = loadLayout();

const ERROR_LEVEL = 3;

/** Time in which every screen has drawn its answers, on a clock that doesn't wait. */
const OPENING = 3000;

/** Time in which it follows its window. */
const REDRAWING = 500;

/** Points that a keyboard covers at the foot of the window. */
const KEYBOARD = 300;

export interface Opened {
  views: Views;
  /** Taps on a button. */
  tap: (view: NativeView) => Promise<void>;
  /** Taps into a field. */
  focus: (field: NativeView) => Promise<void>;
  /** Opens the keyboard over it, and gives the height that it leaves free. */
  openKeyboard: () => Promise<number>;
  /** What the host was told of, exceptions, errors in the log, and what the back end refused. */
  faults: string[];
}

/**
 * Starts a built bundle as its host opens the route: on a phone of its own, in
 * a context that has nothing but the language and what the toolkit's native
 * side puts there.
 */
export async function openRoute(
  bundle: vm.Script,
  os: PhoneOS,
  route: string,
  params: object = {},
): Promise<Opened> {
  const backend = createBackend();
  const fields = Object.entries(params).map(([name, value]) => [name, JSON.stringify(value)]);
  const query = new URLSearchParams([['os', os], ['initialroute', route], ...fields]);
  const launch = readLaunch(String(query), backend.publicKey);
  phone.reset(launch.phone);
  forgetDeviceMemory();

  SCREEN.width = UNFOLDED;
  const faults: string[] = [];
  const note = (error: unknown) => {
    faults.push((error as Error | undefined)?.stack ?? String(error));
    return true;
  };
  const clock = new Clock();
  const views = new Views(clock, await layout);
  const callable: Record<string, () => Record<string, Function>> = {};
  const emit = (event: string, ...args: unknown[]) =>
    callable.RCTDeviceEventEmitter!().emit!(event, ...args);
  const module = nativeModules(backend, clock, views, emit);
  const context = vm.createContext({
    ...clock.globals,
    nativePerformanceNow: () => clock.now,
    nativeLoggingHook: (text: string, level: number) => level < ERROR_LEVEL || note(text),
    nativeFabricUIManager: views.manager,
    nativeModuleProxy: new Proxy({}, { get: (_, name: string) => module(name) }),
    __turboModuleProxy: module,
    __workletsModuleProxy: worklets,
    __reanimatedModuleProxy: silentModule(),
    RN$Bridgeless: true,
    RN$registerCallableModule(name: string, make: (typeof callable)[string]) {
      callable[name] = make;
    },
    RN$handleException: note,
    RN$LegacyInterop_UIManager_getConstants: () =>
      Object.fromEntries(HOST_VIEWS.map((name) => [name, { Commands: {}, NativeProps: {} }])),
    __nativeComponentRegistry__hasComponent: (name: string) =>
      os === 'android' || !HOST_VIEWS.includes(name),
  });

  process.on('unhandledRejection', note);
  try {
    vm.runInContext(LACKING, context);
    bundle.runInContext(context);
    const start = JSON.stringify({ rootTag: 1, initialProps: launch.properties });
    callable.AppRegistry!().runApplication!(
      settings.componentName,
      vm.runInContext(`(${start})`, context),
    );
    await clock.pass(OPENING);
    SCREEN.width = FOLDED;
    emit('didUpdateDimensions', dimensions());
    views.layOut();
    await clock.pass(REDRAWING);
  } catch (error) {
    note(error);
  } finally {
    process.off('unhandledRejection', note);
  }
  async function tap(view: NativeView) {
    views.press(view);
    await clock.pass(REDRAWING);
  }
  async function focus(field: NativeView) {
    views.focus(field);
    await clock.pass(REDRAWING);
  }
  async function openKeyboard() {
    const top = SCREEN.height - KEYBOARD;
    const place = { screenX: 0, screenY: top, width: SCREEN.width, height: KEYBOARD };
    const event = { duration: 250, easing: 'keyboard', endCoordinates: place };
    emit(phone.os === 'ios' ? 'keyboardWillShow' : 'keyboardDidShow', event);
    await clock.pass(REDRAWING);
    return top;
  }
  const told = phone
    .callsOf('extra.recordError')
    .map(([{ errorInfo, stack = '' }]: any) => `${errorInfo}\n${stack}`);
  return { views, faults: [...told, ...faults, ...backend.refused], tap, focus, openKeyboard };
}
