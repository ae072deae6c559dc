import { phone, type PhoneOS } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import type { LaunchProperties } from '../../app/start/launch';
import { takeOverLaunch } from '../../app/start/prepare';
import { loadForEachLogin } from '../../app/start/tokenLoads';
import { appConfig } from '../../config/appConfig';
import { settings } from '../../config/settings';
import { clearLoginInfo, getLoginInfo, saveLoginInfo } from './loginStorage';
import { request } from '../request/request';
import { doubtToken, me, myCompany, myShop, myToken, ofLogin } from './session';

/*
 * Logins, logouts and instances in any order, with answers that come late and in any order.
 * Whatever has happened, in the end the module shows the person whose token it
 * holds, and nothing of anybody else.
 */

const shops: Record<string, string> = { E1: 'S1', E2: 'S2', E3: 'S3' };
/** E3 is of another company, which has an app of its own. */
const companyOf = (id: string) => (id === 'E3' ? 'C2' : 'C1');
const appOf = (id: string) => (id === 'E3' ? 'wxC2' : settings.wechat.customers.appId);
const personOf = (token = '') => token.split('-')[0]!;

/** The same numbers for each seed. */
function chance(seed: number) {
  let state = seed * 7919;
  return () => (state = (state * 1103515245 + 12345) % 2 ** 31) / 2 ** 31;
}

const notes = ofLogin(() => new Set<string>());

let count = 0;

async function live(os: PhoneOS, seed: number) {
  const next = chance(seed);
  const pick = <Each>(list: readonly Each[]) => list[Math.floor(next() * list.length)]!;
  const newToken = () => `${pick(Object.keys(shops))}-${++count}`;
  const expired = new Set<string>();
  startPhone(os, { token: newToken() });

  globalThis.fetch = (async (address: string, { headers }: RequestInit) => {
    await new Promise((go) => setTimeout(go, pick([1, 50, 400, 3000])));
    if (next() < 0.1) throw new TypeError('offline');
    const token = (headers as Record<string, string>).Authorization ?? '';
    const id = personOf(token);
    const shop = { id: shops[id], name: id, companyId: companyOf(id) };
    const answers: Record<string, object> = {
      '/b/employee/query': { ...shop, id, companyName: companyOf(id), shopId: shop.id },
      '/b/shop/query': shop,
      '/b/wechatconf/queryCustomerWechatConf': id === 'E3' ? { appId: appOf(id) } : {},
    };
    const isKnown = token && !expired.has(token);
    const answer = { rescode: isKnown ? 200 : 202, data: answers[new URL(address).pathname] ?? {} };
    return { text: async () => JSON.stringify(answer) };
  }) as unknown as typeof fetch;

  const launch = () => {
    if (next() < 0.5) phone.token = newToken();
    const id = personOf(phone.token);
    takeOverLaunch({
      ...(next() < 0.7 && { token: phone.token }),
      ...(next() < 0.8 && { currentUserCode: id, shopCode: shops[id] }),
      appConfig: { companyId: next() < 0.7 ? companyOf(id) : '' },
    });
  };
  const steps = {
    android: [
      launch,
      () => takeOverLaunch({ initialroute: 'androidPreLoadInitPage' } as LaunchProperties),
      function openPage() {
        phone.token = newToken();
        doubtToken();
      },
    ],
    ios: [
      function logIn() {
        const token = newToken();
        const id = personOf(token);
        saveLoginInfo({ token, user: { id, companyId: companyOf(id), shopId: shops[id] } });
      },
      function restart() {
        takeOverLaunch({ appConfig: {} });
        void getLoginInfo();
      },
    ],
  };
  let ended = 0;
  const stop = loadForEachLogin();
  for (let step = 0; step < 3 + (seed % 10); step++) {
    pick<() => void>([...steps[os], clearLoginInfo, () => expired.add(myToken())])();
    if (me().id) notes().add(String(me().id));
    await jest.advanceTimersByTimeAsync(pick([0, 20, 500, 4000]));
  }
  // Whoever looks at a screen asks something.
  for (let question = 0; question < 2; question++) {
    void request.post('/b/company/query').then(
      () => ended++,
      () => ended++,
    );
    await jest.advanceTimersByTimeAsync(1);
  }
  await jest.advanceTimersByTimeAsync(100_000);
  stop();
  const token = myToken();
  if (!token || expired.has(token)) return;
  const id = personOf(token);
  const strange = [...notes()].filter((note) => note !== id);
  expect({
    seed,
    ended,
    token,
    id: me().id,
    shop: [myShop().id, myShop().name],
    company: myCompany(),
    app: appConfig.cmpAppId,
    strange,
  }).toEqual({
    seed,
    ended: 2,
    token: os === 'android' ? phone.token : token,
    id,
    shop: [shops[id], id],
    company: companyOf(id),
    app: appOf(id),
    strange: [],
  });
}

test.each(['android', 'ios'] as const)('%s: whoever is signed in, all is his', async (os) => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  for (let seed = 1; seed <= 300; seed++) await live(os, seed);
  jest.useRealTimers();
});
