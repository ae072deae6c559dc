/*
 * Checks which rows a permission tree opens in the settings menu, and how invitations, prizes and
 * logging out behave. The simulated backend records requests, while `phone` records calls to the
 * device and can make them fail. Several tests turn on timing, so the waits given to `tap` and
 * `after` are part of what is tested.
 */
import { screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { after, openScreen, routes, shown, tap, toasts } from '../../../simulator/phone/openScreen';
import { ApiFailure } from '../../../simulator/backend/handlers';
import { phone } from '../../../simulator/phone/phone';

const TREE = '/b/powergroup/queryTree';
const gated = ['公司设置', '公司电子合同设置', '门店管理', '员工管理', '门店电子合同设置'];
/**
 * The order comes from `gated`, not from the screen, so the lists can be compared directly.
 */
const shownRows = () => gated.filter((row) => screen.queryByText(row));

const node = (path: string, children: object[] = []) => ({ tree: { path }, children });

// A row opens only for a direct child of the 'setting' node. The same path under another parent,
// or one level deeper, opens nothing. Undefined leaves the simulator's own answer in place, which
// allows all five rows.
test.each([
  ['the whole post', undefined, gated],
  ['no node of the menu', [node('AuntManage', [node('CompanySetting')])], []],
  ['a grandchild', [node('setting', [node('', [node('CompanySetting')])])], []],
  ['one child', [node('setting', [node('ShopContractSetup')])], ['门店电子合同设置']],
])('rows allowed by %s', async (_, treeContainer, rows) => {
  await openScreen('setting', undefined, {
    answers: treeContainer && { [TREE]: () => ({ treeContainer }) },
  });
  expect(shownRows()).toEqual(rows);
  screen.getByText('更多');
  // The tap below needs the row for the shop's contracts, which both non-empty cases contain.
  if (!rows.length) return;
  await tap('门店电子合同设置');
  expect(shown()).toMatchObject({ name: 'ContractSetup', params: { organizationType: 2 } });
});

test('the rows are those of the present post, and of the first answer that comes', async () => {
  // Undefined makes the first request fail. The handler reads the variable at each request, so the
  // loop can change the answer without opening the screen again.
  let treeContainer: object[] | undefined;
  const backend = await openScreen('setting', undefined, {
    answers: {
      [TREE]() {
        if (!treeContainer) throw new ApiFailure('系统繁忙');
        return { treeContainer };
      },
    },
  });
  // Going to '更多' and back makes the menu read its tree again. One request on opening and one for
  // each round add up to the three expected below.
  for (const rows of [['门店电子合同设置'], []]) {
    treeContainer = rows.length ? [node('setting', [node('ShopContractSetup')])] : [];
    await tap('更多');
    await tap('返回', 1000);
    expect(shownRows()).toEqual(rows);
  }
  expect(backend.requestsTo(TREE)).toHaveLength(3);
});

test('without answers the menu still leads on', async () => {
  await openScreen('setting', undefined, { state: 'error' });
  screen.getByText('--');
  expect(shownRows()).toEqual([]);
  expect(toasts()).toContain('获取店铺信息失败,请下拉刷新试试');
  await tap('更多');
  expect(shown().name).toBe('moreSettings');
});

test('an invitation by WeChat earns points, one that failed does not', async () => {
  const backend = await openScreen('setting');
  phone.failures['extra.share'] = '用户取消';
  await tap('邀请朋友下载软件');
  await tap('分享微信');
  // The share failed, so no points may be claimed; the request goes out only after the second,
  // successful one.
  expect(backend.bodiesTo('/b/prizetask/share')).toEqual([]);
  delete phone.failures['extra.share'];
  await tap('邀请朋友下载软件');
  await tap('分享朋友圈');
  expect(backend.bodiesTo('/b/prizetask/share')).toEqual([{ type: 12 }]);
  await tap('10分');
  expect(screen.queryByText('10分')).toBeNull();
});

test('an invitation by SMS opens the messages, unless the user has gone on', async () => {
  await openScreen('setting');
  const invite = async () => {
    await tap('邀请朋友下载软件');
    await tap('短信');
  };
  await invite();
  await after(1000);
  expect(phone.callsOf('link.open')).toEqual([['smsto:']]);
  await invite();
  // The user leaves before the messages have opened, so the count stays at the one from the first
  // invitation.
  await tap('更多', 1000);
  expect(phone.callsOf('link.open')).toHaveLength(1);
});

test('a prize that comes late waits until its screen is back in front', async () => {
  const backend = await openScreen('setting');
  await tap('邀请朋友下载软件');
  // The prize is still on its way when the user moves on. The 6000 ms let it arrive behind the
  // other screen, where no window may open; it shows after the return.
  backend.state = 'slow';
  await tap('分享微信', 100);
  await tap('更多', 6000);
  expect(screen.UNSAFE_queryAllByType(Modal).some(({ props }) => props.visible)).toBe(false);
  await tap('返回');
  await tap('10分');
});

test.each(['android', 'ios'] as const)('logging out on %s', async (os) => {
  await openScreen('setting', undefined, { os });
  await tap('退出登录');
  await tap('退出', 1000);
  // On iOS the app goes to its own login screen. On Android the logout is handed to the host, and
  // the menu stays in front.
  if (os === 'ios') expect(routes()).toEqual(['Login']);
  else {
    expect(phone.callsOf('extra.logout')).toHaveLength(1);
    expect(shown().name).toBe('setting');
  }
});

test('who calls his logout off at the host has his menu again', async () => {
  const backend = await openScreen('EmptyPageHint');
  const answer = globalThis.fetch;
  // Every answer now takes two seconds longer, so the permissions are still being read when the
  // logout is tapped. The rows must appear all the same once the user is back.
  globalThis.fetch = async (...asked) => {
    await new Promise((go) => setTimeout(go, 2000));
    return answer(...asked);
  };
  await openScreen('setting', undefined, { backend });
  expect(shownRows()).toEqual([]);
  await tap('退出登录');
  await tap('退出', 9000);
  expect(shownRows()).toEqual(gated);
});
