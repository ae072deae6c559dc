/*
 * Logs staff in by password or by a code sent to their phone, and hands out the tokens by which
 * later calls are matched to an employee. Tokens, changed passwords, sent codes and proven phones
 * are each held per database. A code must first be put into `sentCodes`, here or by the ledger's
 * withdrawal request, before `checkCode` can accept it. For changes that carry no code,
 * `checkOwnCode` notes the proof and `needProof` later uses it up.
 */
import { randomBytes, randomInt } from 'node:crypto';
import { employees, sampleUser, type Employee } from './company';
import { stored, type Database } from './database';
import { ApiFailure, withoutLogin, type Handlers, type OpenCall } from './handlers';
import { decrypt } from './keys';

const SAMPLE_TOKEN = 'sample';
const SAMPLE_PASSWORD = 'Sample123';
/**
 * Ten minutes in milliseconds.
 */
const CODE_LIFETIME = 10 * 60_000;

interface SentCode {
  phone: string;
  /** What the code proves; a code for one purpose does not serve another. */
  behaviour: string;
  code: string;
  time: number;
}

/** Besides the sample account's, "sample-E1005" and the like log in any other of the staff. */
const tokens = stored(
  (db) =>
    new Map([
      [SAMPLE_TOKEN, sampleUser],
      ...employees(db).map(({ id }) => [`${SAMPLE_TOKEN}-${id}`, id] as const),
    ]),
);
/**
 * Holds only passwords that were set, by employee id; anyone without an entry has the sample
 * password.
 */
const passwords = stored(() => new Map<string, string>());
export const sentCodes = stored<SentCode[]>(() => []);

/**
 * Gives undefined for a missing or unknown token, and also when the token's employee is no longer
 * in the list.
 */
export function employeeOfToken(db: Database, token: string | undefined): Employee | undefined {
  const id = token && tokens(db).get(token);
  return id ? employees(db).find((employee) => employee.id === id) : undefined;
}

/** Ends every login, as if all tokens had expired. */
export const expireLogins = (db: Database) => tokens(db).clear();

export const setPassword = (db: Database, employeeId: string, password: string) =>
  passwords(db).set(employeeId, password);

/**
 * Only the newest code for this phone and purpose counts, so requesting another one replaces the
 * earlier. `behaviour` is stored as text and therefore converted before comparing. Expiry is
 * tested last, so a wrong code is reported as wrong even when it is old.
 */
export function checkCode(db: Database, phone: string, behaviour: number, code: string): void {
  const sent = sentCodes(db).findLast(
    (each) => each.phone === phone && each.behaviour === String(behaviour),
  );
  if (!sent || sent.code !== String(code).trim()) throw new ApiFailure('验证码错误');
  if (Date.now() - sent.time > CODE_LIFETIME) throw new ApiFailure('验证码已过期，请重新获取');
}

/**
 * `unknown` is the message for a missing employee, which differs by way of login. The state is
 * compared as text, so 1 and "1" both pass. The token is 32 hexadecimal digits.
 */
function logIn(db: Database, employee: Employee | undefined, unknown: string) {
  if (!employee) throw new ApiFailure(unknown);
  if (String(employee.state) !== '1') throw new ApiFailure('账号已被禁用，请联系管理员');
  const token = randomBytes(16).toString('hex');
  tokens(db).set(token, employee.id);
  employee.lastLoginTime = Date.now();
  return { token, user: employee, yxUser: { accid: employee.id.toLowerCase() } };
}

/** Phones whose owner has typed the code, by what it was for. */
const proven = stored(() => new Set<string>());

/**
 * The key written here, purpose, blank, phone, must keep the same form as the one in `needProof`.
 */
const checkOwnCode = ({ db, body }: OpenCall) => {
  checkCode(db, body.phone, body.behaviour, body.verifychkcode);
  proven(db).add(`${body.behaviour} ${body.phone}`);
  return null;
};

/** A change that follows a verified code, and carries none itself. */
export function needProof(db: Database, phone: string, behaviour: number): void {
  // `delete` returns true only if the entry was there, so testing and using up the proof are one
  // step, and each proof allows one change.
  if (!proven(db).delete(`${behaviour} ${phone}`)) throw new ApiFailure('请先验证手机号');
}

/** Reads "phone&…@behaviour&…@timestamp&…" out of an encrypted code request. */
function readSecret(secret: string): Record<string, string> {
  // A part such as "behaviour&5" becomes the entry behaviour: "5". Neither names nor values may
  // contain "@" or "&", since the text is split at both.
  return Object.fromEntries(
    decrypt(secret)
      .split('@')
      .map((part) => part.split('&') as [string, string]),
  );
}

export const login: Handlers = {
  '/core/oauth/nameLogin': withoutLogin(({ body, db }) => {
    const employee = employees(db).find(
      ({ phone, name }) => phone === body.loginName || name === body.loginName,
    );
    const password = (employee && passwords(db).get(employee.id)) ?? SAMPLE_PASSWORD;
    // Without an employee nothing is decrypted, and an unknown name gets the same message as a
    // wrong password. A text that cannot be decrypted fails inside `decrypt` with a message of its
    // own.
    const isRight = employee && decrypt(body.loginPassword) === password;
    return logIn(db, isRight ? employee : undefined, '账号或密码错误');
  }),

  '/core/verify/appSend': withoutLogin(({ body, db }) => {
    const { phone, behaviour } = readSecret(body.secret);
    // Eleven digits beginning with 1; a request without a phone fails here too, which is what
    // permits `phone!` below.
    if (!/^1\d{10}$/.test(phone ?? '')) throw new ApiFailure('请输入正确的手机号');
    // The upper bound is exclusive, so the code always has six digits.
    const code = String(randomInt(100000, 1000000));
    sentCodes(db).push({ phone: phone!, behaviour: behaviour!, code, time: Date.now() });
    return null;
  }),

  '/core/verify/checkMyVerifyCode': checkOwnCode,
  '/core/verify/checkVerifyCode': checkOwnCode,

  '/core/oauth/phoneLogin': withoutLogin(({ body, db }) => {
    // Purpose 5 is login and 1, further down, is the password reset; a code requested for one is
    // not found for the other.
    checkCode(db, body.phone, 5, body.verifychkcode);
    const employee = employees(db).find(({ phone }) => phone === body.phone);
    return logIn(db, employee, '该手机号未注册');
  }),

  '/core/customerregisterinfo/resetPwd': withoutLogin(({ body, db }) => {
    checkCode(db, body.phone, 1, body.chkcode);
    const employee = employees(db).find(({ phone }) => phone === body.phone);
    if (!employee) throw new ApiFailure('该手机号未注册');
    setPassword(db, employee.id, body.loginPsw);
    return null;
  }),
};
