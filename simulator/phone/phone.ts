import { settings } from '../../src/config/settings';
import type { IphoneModel } from './iphones';

/**
 * The simulated phone: which host runs the module, what it lacks, and what was
 * asked of it. The browser page and the tests steer it through this record.
 */
export type PhoneOS = 'android' | 'ios';
export type HostPackage = 'product' | 'default';

export interface HostCall {
  /** Module and operation, as in "extra.share". */
  operation: string;
  args: unknown[];
}

export interface PhoneOptions {
  os: PhoneOS;
  /** Which iPhone, on iOS. */
  model: IphoneModel;
  /** The host app's version. */
  version: string;
  /** Which host runs the module: the product's own app or the default one. */
  package: HostPackage;
  /** Operations that this host does not offer, as in "extra.showLoading"; a bare module name lacks whole. */
  lack: string[];
  /** The token that the Android host hands out. */
  token: string;
  /** State that this phone asks of the simulated back end: "ok", "empty", "error", "broken", "offline" or "slow". */
  backend: string;
}

const defaults: PhoneOptions = {
  os: 'android',
  model: 'notch',
  version: '4.2.0',
  package: 'product',
  lack: [],
  token: 'sample',
  backend: 'ok',
};

export const phone = {
  ...defaults,
  /** Every call of the host, in order: a test and a person can see what was shared, paid or dialled. */
  calls: [] as HostCall[],
  /** Errors to answer with, by operation: a text or {error}. */
  failures: {} as Record<string, unknown>,
  /** Answers in place of an operation's usual one. A function gets the arguments. */
  answers: {} as Record<string, unknown>,
  /** What the host keeps for as long as it runs. */
  session: new Map<string, unknown>(),
  /** Milliseconds that every host answer takes. */
  delay: 0,
  /** The user has been asked for his position: before that no map finds him. */
  hasAskedPosition: false,
  /** A window of the host's stands above the module, such as an alert. */
  hasHostWindow: false,
  /** How much higher an Android phone's layers begin than its pages, which lie below the clock. */
  clock: 0,

  reset(options: Partial<PhoneOptions> = {}) {
    Object.assign(phone, defaults, { lack: [] }, options, {
      calls: [],
      failures: {},
      answers: {},
      session: new Map(),
      delay: 0,
      hasAskedPosition: false,
      hasHostWindow: false,
    });
  },

  /** The arguments of every call of one operation. */
  callsOf(operation: string): unknown[][] {
    return phone.calls.filter((call) => call.operation === operation).map((call) => call.args);
  },
};

/** Package name of the product's own host app on this phone. */
export const productPackage = () =>
  phone.os === 'ios' ? settings.packages.productIos : settings.packages.productAndroid;

/** Package name of the running host app. */
export const bundleId = () =>
  phone.package === 'default' ? settings.packages.default : productPackage();
