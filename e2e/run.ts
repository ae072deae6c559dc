import assert from 'node:assert/strict';
import {
  address,
  launchBrowser,
  pickUpPhone,
  startServer,
  type Phone,
  type PhoneOS,
} from './browser';
import { evaluatedScreens } from './startCost';

type Road = (phone: Phone, os: PhoneOS) => Promise<void>;

const TABS = ['首页', '客户', '家政员', '保洁'];

const signIn = async ({ type, tap, page }: Phone) => {
  await page.getByPlaceholder(/^请输入您的/).waitFor();
  const byPassword = page.getByText('账号密码登录');
  if (await byPassword.isVisible()) await byPassword.click();
  await type('请输入您的账号', '13800000001');
  await type('请输入密码', 'Sample123');
  await tap('登录');
};

const roads: Record<string, Road> = {
  'signs in and opens each tab': async (phone) => {
    await phone.open({ initialroute: 'Login', token: '' });
    await signIn(phone);
    for (const tab of TABS) await phone.tap(tab);
    await phone.tap('首页');
  },

  'an expired login leads back to the login': async (phone) => {
    await phone.open({ token: 'expired', initialroute: 'Home' });
    await phone.page.getByPlaceholder(/^请输入您的/).waitFor();
  },

  'a route that the stack lacks opens the empty page': async (phone, os) => {
    if (os === 'ios') return;
    await phone.open({ initialroute: 'NoSuchPage' });
    await phone.see('暂无应用页面');
    assert.deepEqual(await evaluatedScreens(phone.page), ['src/app/EmptyApp.tsx']);
  },

  'the Android back key works from inside a web page': async (phone, os) => {
    if (os === 'ios') return;
    const url = `${address}/hosts/image/helperCenter.html`;
    await phone.open({ initialroute: 'Webview', type: 'OUT_LINK', url });
    await phone.page.frameLocator('iframe').getByText('帮助中心').first().click();
    await phone.page.keyboard.press('Escape');
    await phone.see('小程序已关闭');
  },

  'starting evaluates no screen but the first': async (phone) => {
    await phone.open({ token: 'sample', initialroute: 'Home' });
    await phone.see('首页');
    assert.deepEqual(await evaluatedScreens(phone.page), []);
  },

  'starts with a back end in trouble, and recovers': async (phone) => {
    for (const state of ['empty', 'error', 'broken', 'offline', 'slow']) {
      await phone.open({ token: 'sample', initialroute: 'Home', 'sim.backend': state });
      await phone.see('首页');
      await phone.tap('家政员');
      await phone.tap('首页');
    }
    await phone.open({ token: 'sample', initialroute: 'Home' });
    await phone.see('首页');
  },

  'starts on a host that offers next to nothing': async (phone) => {
    await phone.open({
      token: 'sample',
      initialroute: 'Home',
      'sim.lack': 'extra,base,util,micro,session,Umeng,UmAnalytics,VeltoNotification',
    });
    await phone.see('首页');
  },
};

async function main() {
  const stopServer = await startServer();
  const browser = await launchBrowser();
  let passed = 0;
  let failed = 0;
  for (const os of ['android', 'ios'] as const) {
    for (const [name, road] of Object.entries(roads)) {
      const phone = await pickUpPhone(browser, os);
      try {
        await road(phone, os);
        await phone.close();
        passed += 1;
        console.log(`  ok  ${os}: ${name}`);
      } catch (error) {
        failed += 1;
        console.log(`FAIL  ${os}: ${name}\n${(error as Error).message}`);
        if (process.env.E2E_PICTURES && !phone.page.isClosed()) {
          await phone.page.screenshot({ path: `${process.env.E2E_PICTURES}/${os}-${failed}.png` });
        }
      }
    }
  }
  await browser.close();
  stopServer();
  console.log(`${passed} passed, ${failed} failed`);
  process.exitCode = failed ? 1 : 0;
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});
