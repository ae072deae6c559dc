import { appConfig } from '../config/appConfig';
import { buildConfig } from '../config/buildConfig';
import { settings } from '../config/settings';
import { message } from './eventChannel';
import { isSame } from './isSame';
import type { Id } from './request/sent';
import type { EmployeeRecord } from './staff';

/*
 * Who is signed in. This file alone changes it; `globalValueConfig`, `appConfig`
 * and the headers of requests show it under the names that they have always had.
 */

/** The signed-in employee's record, with the login and the company's word for a worker added. */
export type UserInfo = Partial<EmployeeRecord> & { token?: string; auntCallName?: string };

/** The current shop as the back end returns it, with the shop's own app added. */
export interface ShopInfo {
  id?: Id;
  name?: string;
  companyId?: string;
  logoUrl?: string;
  packageName?: string;
  appLogo?: string;
  province?: string | null;
  city?: string | null;
  district?: string | null;
  address?: string | null;
  [field: string]: unknown;
}

export interface Login {
  /** As the `Authorization` header takes it. Empty while nobody is signed in, or only the Android host knows him. */
  token: string;
  userInfo: UserInfo | undefined;
  companyId: string;
  shopCode: Id;
  shopInfo: ShopInfo | undefined;
  /** Whether the shop's new contracts are those of workers. */
  needAuntContract: boolean;
  /** The WeChat apps of the company and the shop; where they have none, those of the deployment. */
  cmpAppId: string;
  cmpUserName: string;
  wxAppId: string;
  /** Instant-messaging account and seen guide, as the device keeps them: nobody reads them here. */
  yxUser: Record<string, unknown> | null | undefined;
  launch: string | null | undefined;
}

const nobody: Login = {
  token: '',
  userInfo: undefined,
  companyId: appConfig.companyId,
  shopCode: buildConfig.debug ? settings.testUser.shopCode : '',
  shopInfo: undefined,
  needAuntContract: false,
  cmpAppId: appConfig.cmpAppId,
  cmpUserName: appConfig.cmpUserName,
  wxAppId: appConfig.wxAppId,
  yxUser: undefined,
  launch: undefined,
};

let login = nobody;
/** What belongs to a login hangs on it. */
let owner = {};
/** Counts the persons: what a former one has asked is dropped. */
let turn = 0;
/** The host may hold a newer token. */
let isDoubted = false;
/** The token that the back end has refused last. */
let refused = '';
/**
 * The login that has ended, until another begins: an Android host asks the user once more,
 * and he may call his logout off. `late` hands on what has come for him meanwhile.
 */
let ended: { login: Login; owner: object; late: (() => void)[] } | undefined;

/** The signed-in employee, as far as he is known. */
export const me = (): UserInfo => login.userInfo ?? {};
export const myCompany = (): string => login.companyId;
export const myShop = (): ShopInfo & { id: Id; name: string } => ({
  ...login.shopInfo,
  id: login.shopCode,
  name: login.shopInfo?.name ?? me().shopName ?? '',
});
export const myToken = (): string => login.token;

/** Tells ("login") that there is something new to ask about the user. Not at once: a launch comes while the root is drawn. */
const tell = () => void Promise.resolve().then(() => message.publish('login'));

const isOther = (known?: Id | null, given?: Id | null) =>
  !!known && !!given && !isSame(known, given);

function isSamePerson({ token, userInfo, companyId }: Partial<Login>): boolean {
  const known = me();
  if (isOther(known.companyId, companyId || userInfo?.companyId)) return false;
  if (known.id && userInfo?.id) return isSame(known.id, userInfo.id);
  return !!token && token === login.token;
}

/** What stays whoever is signed in next. */
function emptyLogin(): Login {
  const { companyId, yxUser, launch } = login;
  return { ...nobody, companyId, yxUser, launch };
}

/** What stays while the user's record and his shop are asked for anew. */
function unsureLogin(): Login {
  const { id, name } = me();
  const userInfo = { id, name, auntCallName: knownWord() };
  return { ...emptyLogin(), token: login.token, userInfo, shopCode: login.shopCode };
}

function change() {
  owner = {};
  turn += 1;
}

/** A host does not hear of a login in the module, and may still hand over the expired one. */
const newestToken = (given: string) => (given && given === refused && login.token) || given;

/** The company's word for its workers, which on Android only the launch tells: whoever signs in next needs it as well. */
function knownWord(company?: string) {
  const { companyId: former, userInfo } = ended?.login ?? login;
  return isOther(former, company) ? undefined : userInfo?.auntCallName;
}

/**
 * Somebody is signed in: by a launch, by a login or as the device or the back end
 * knows him. For the person who is signed in already it is his login that goes on.
 */
export function beginLogin(given: Partial<Login>): void {
  const former = login;
  const goesOn = isSamePerson(given);
  const shopCode = given.shopCode || given.userInfo?.shopId || (goesOn ? former.shopCode : '');
  const isMoved = !goesOn || isOther(former.shopInfo?.id ?? former.shopCode, shopCode);
  const kept = goesOn ? (isMoved ? unsureLogin() : former) : emptyLogin();
  const { token = kept.token } = given;
  // Of another person, the launch of an app for all companies names none.
  const lacksCompany = !goesOn && given.companyId === '';
  const companyId =
    given.companyId || given.userInfo?.companyId || (lacksCompany ? '' : kept.companyId);
  login = {
    ...kept,
    ...given,
    token: goesOn ? newestToken(token) : token,
    userInfo: { ...kept.userInfo, auntCallName: knownWord(companyId), ...given.userInfo },
    companyId,
    shopCode,
  };
  if (!goesOn) change();
  ended = undefined;
  const isNew = login.token !== former.token;
  // The user's record, for which the doubted token has asked, says nothing of the host's present one.
  if (isNew) isDoubted = false;
  if (isNew || isMoved) tell();
}

/** The host has handed over the login that it holds: a renewed one, or after a logout that was called off the same. */
export function takeToken(given: string): void {
  const token = newestToken(given);
  isDoubted = false;
  if (token === login.token) return;
  const resumed = ended?.login.token === token ? ended : undefined;
  if (resumed) {
    ({ login, owner } = resumed);
    // After the request that has waited for this token.
    setTimeout(() => resumed.late.forEach((hand) => hand()));
  } else {
    // It may be somebody else's.
    login = { ...unsureLogin(), token };
  }
  ended = undefined;
  tell();
}

/** More has become known of the present login. */
export function learn(news: Partial<Login>): void {
  login = { ...login, ...news };
}

export function endLogin(): void {
  // A second logout, after one that was called off, ends the same one.
  ended ??= { login, owner, late: [] };
  login = emptyLogin();
  change();
}

/** Whether the host is asked for its login before the next request, since it may have another by now. */
export const doubtToken = (isDoubtful = true): void => void (isDoubted = isDoubtful);

export function refuseToken(): void {
  refused = login.token;
  doubtToken();
}

export const isTokenSure = (): boolean => !!login.token && !isDoubted;

/** Has a record show these values of the login under its own names, and hand on what is written there. */
export function showLogin<Values extends object, Name extends keyof Login>(
  record: Values,
  names: readonly Name[],
): Values & Pick<Login, Name> {
  for (const name of names) {
    Object.defineProperty(record, name, {
      enumerable: true,
      configurable: true,
      get: () => login[name],
      set: (value) => {
        if (name === 'token' && value) takeToken(value);
        else learn({ [name]: value });
      },
    });
  }
  return record as Values & Pick<Login, Name>;
}
showLogin(appConfig, ['companyId', 'cmpAppId', 'cmpUserName', 'wxAppId']);

/**
 * A value that belongs to the login, and is gone when it ends:
 *
 *     const drafts = ofLogin(() => new Map<Id, string>());
 *     drafts().set(id, text);
 *
 * Ask for it at each use: the next login begins with one of its own.
 */
export function ofLogin<Value>(begin: () => Value): () => Value {
  const held = new WeakMap<object, { value: Value }>();
  return () => {
    const known = held.get(owner) ?? { value: begin() };
    held.set(owner, known);
    return known.value;
  };
}

/** `ask` for many at once: whoever calls while an answer is awaited gets the same one, until the login ends. */
export function askedOnce<Answer>(ask: () => Promise<Answer>): () => Promise<Answer> {
  let awaited: { turn: number; answer: Promise<Answer> } | undefined;
  return () => {
    if (awaited?.turn === turn) return awaited.answer;
    const own = { turn, answer: ask().finally(() => awaited === own && (awaited = undefined)) };
    awaited = own;
    return own.answer;
  };
}

/**
 * Asks, and hands the answer on while the login that has asked holds. Of a former
 * one it is dropped, and so is a failure: the promise stays open and nothing that
 * waits for it runs. A queue or a lock that outlives its screen therefore hangs on
 * `ofLogin`.
 */
export function whileItHolds<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const { token } = login;
  const asked = turn;
  const isOf = (other?: Login) => !!token && token === other?.token;
  const handOn = (hand: () => void) => {
    if (asked === turn || isOf(login)) hand();
    else if (isOf(ended?.login)) ended!.late.push(() => handOn(hand));
  };
  return new Promise((resolve, reject) => {
    ask().then(
      (answer) => handOn(() => resolve(answer)),
      (failure) => handOn(() => reject(failure)),
    );
  });
}
