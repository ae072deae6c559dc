/*
 * Supplies the native modules that the toolkit looks up by name. A lookup tries the simulated
 * phone's own modules first, then those built here, and falls back to one that does nothing.
 * Requests go to the simulated back end and return as events, while the clock is held until they
 * are answered; animations end by a timer on the same clock. The shapes of calls and answers
 * differ between Android and iOS, so the phone's system must be set before the modules are built.
 */
import type { Backend } from '../backend/server';
import { fetchFrom } from '../backend/fetch';
import { deviceMemory } from '../phone/deviceMemory';
import { insetsOfPhone } from '../phone/iphones';
import { NativeModules } from '../phone/NativeModules';
import { phone } from '../phone/phone';
import type { Clock } from './clock';
import { SCREEN, type Views } from './views';

type Emit = (event: string, ...args: unknown[]) => void;
type Operations = Record<string, unknown>;

/** A module whose other operations do nothing. */
export const silentModule = (operations: Operations = {}): Operations =>
  new Proxy(operations, {
    // An operation given as null or undefined also falls through to the one that does nothing. The
    // trap covers reading alone: `in` still sees just the given names.
    get: (given, name: string) => given[name] ?? (() => undefined),
  });

/** The thread that animates by itself stands still: what it shares keeps its first value. */
export const worklets = new Proxy<Operations>(
  { synchronizableGetDirty: () => false },
  { get: (given, name: string) => given[name] ?? (() => ({})) },
);

const SCALE = 3;

/** The window as the toolkit is told of it, at its start and at each change. */
export function dimensions() {
  // Copies SCREEN at the moment of the call, so whoever changes the width must call this again and
  // send out the result.
  const metrics = { ...SCREEN, scale: SCALE, fontScale: 1 };
  // Android is told physical pixels and divides by the scale itself: a width of 400 points goes
  // out as 1200. The density belongs to the scale, 3 × 160 = 480, so the two must change together.
  const pixels = {
    ...metrics,
    width: SCREEN.width * SCALE,
    height: SCREEN.height * SCALE,
    densityDpi: 480,
  };
  return phone.os === 'ios'
    ? { window: metrics, screen: metrics }
    : { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels };
}

const constants = (values: object) => ({ getConstants: () => values });

interface AskedAnimation {
  toValue?: number;
  frames?: number[];
}

interface SentRequest {
  method: string;
  url: string;
  headers: Record<string, string>;
  data: { string?: string; formData?: unknown[] };
  responseType: string;
}

/** The toolkit's requests, answered by the simulated back end. */
function networking(backend: Backend, clock: Clock, emit: Emit) {
  // Texts of answers by request id, kept so that a blob can be read later: the blob carries only
  // the id, as a string.
  const answers = new Map<string, string>();
  const fetch = fetchFrom(backend);
  let last = 0;

  async function send(id: number, { method, url, headers, data, responseType }: SentRequest) {
    const body = data.formData ? { getParts: () => data.formData } : data.string;
    try {
      const answer = await fetch(url, { method, headers, body: body as BodyInit });
      const text = await answer.text();
      answers.set(String(id), text);
      const blob = { blobId: String(id), offset: 0, size: text.length };
      // The order matters: status and headers first, then the data, and completion last, which
      // closes the request.
      emit('didReceiveNetworkResponse', [
        id,
        answer.status,
        Object.fromEntries(answer.headers),
        url,
      ]);
      emit('didReceiveNetworkData', [id, responseType === 'blob' ? blob : text]);
      emit('didCompleteNetworkResponse', [id, '', false]);
    } catch (error) {
      // A failed fetch ends as a completion that carries the error's text instead of rejecting, so
      // the clock's wait ends normally and the app sees a network error.
      emit('didCompleteNetworkResponse', [id, String(error), false]);
    }
  }

  // Here the toolkit chooses the id and sends the headers as pairs; on iOS it sends one object and
  // has to be told the id.
  const android = (
    method: string,
    url: string,
    id: number,
    headers: [string, string][],
    data: SentRequest['data'],
    responseType: string,
  ) =>
    clock.waitFor(
      send(id, { method, url, headers: Object.fromEntries(headers), data, responseType }),
    );
  const ios = (request: SentRequest, tellId: (id: number) => void) => {
    // The id is told before the request starts, so that the toolkit knows it when the first event
    // arrives.
    tellId(++last);
    clock.waitFor(send(last, request));
  };
  return {
    Networking: silentModule({ sendRequest: phone.os === 'ios' ? ios : android }),
    FileReaderModule: { readAsText: async ({ blobId }: { blobId: string }) => answers.get(blobId) },
  };
}

/** Storage as the phone's packages reach it. */
function storage() {
  const memory = deviceMemory('storage');
  return {
    legacy_multiGet: async (keys: string[]) => keys.map((key) => [key, memory.get(key)]),
    legacy_multiSet: async (pairs: [string, string][]) =>
      pairs.forEach(([key, value]) => memory.set(key, value)),
    // The method is passed on bare, so it must work without `this` and ignore the index and array
    // that forEach adds.
    legacy_multiRemove: async (keys: string[]) => keys.forEach(memory.remove),
  };
}

/**
 * The native halves of the toolkit and of its packages, as far as a screen that
 * opens asks them for something. The host's own modules are those of the
 * simulated phone.
 */
export function nativeModules(backend: Backend, clock: Clock, views: Views, emit: Emit) {
  const animations = silentModule({
    startAnimatingNode(
      _id: number,
      _node: number,
      { toValue, frames }: AskedAnimation,
      end: (result: object) => void,
    ) {
      // Nothing moves in between: the animation jumps to its target, or to its last frame if it
      // has none. Frames of 0, 0.5 and 1 without a target end at 1.
      const value = toValue ?? frames?.at(-1);
      // Reported through the clock, so the end comes after the caller has returned and only when
      // time passes.
      clock.globals.setTimeout(() => end({ finished: true, value }));
    },
  });
  // These are taken off the manager and called from another object, so they can't count on it as
  // `this`.
  const { measure, measureInWindow, measureLayout, getBoundingClientRect } = views.manager;
  // Built once for each phone: constants such as the dimensions keep their values from the start,
  // and later changes reach the app as events.
  const own: Record<string, Operations | null> = {
    PlatformConstants: constants({
      Version: 34,
      osVersion: '18.0',
      interfaceIdiom: 'phone',
      reactNativeVersion: { major: 0, minor: 86, patch: 3 },
    }),
    DeviceInfo: constants({ Dimensions: dimensions() }),
    RNCSafeAreaContext: constants({
      initialWindowMetrics: { insets: insetsOfPhone(), frame: { x: 0, y: 0, ...SCREEN } },
    }),
    SourceCode: constants({ scriptURL: 'file:///phone/bundle' }),
    NativeMicrotasksCxx: { queueMicrotask },
    NativePerformanceCxx: null,
    NativeReactNativeFeatureFlagsCxx: {},
    NativeDOMCxx: silentModule({
      ...{ measure, measureInWindow, measureLayout, getBoundingClientRect },
      linkRootNode: () => ({}),
    }),
    [phone.os === 'ios' ? 'NativeAnimatedTurboModule' : 'NativeAnimatedModule']: animations,
    ...networking(backend, clock, emit),
    RNAsyncStorage: storage(),
    ImageLoader: silentModule({
      getSize: async () => (phone.os === 'ios' ? [750, 1000] : { width: 750, height: 1000 }),
    }),
  };
  return (name: string): unknown => {
    // Both tests ask for the name, not the value, so a module listed as null is handed out as null
    // and not replaced by a silent one.
    if (name in NativeModules) return NativeModules[name];
    return name in own ? own[name] : silentModule(constants({}));
  };
}
