/*
 * Drives the invite screen against a simulated backend and phone, then checks what was asked for,
 * shown and shared. Most tests open the screen by its route, tap buttons by their text and read
 * the recorded requests, toasts or phone calls. The last one calls `momentsPoster` directly and
 * decodes its result.
 */
import { screen } from '@testing-library/react-native';
import { ApiFailure } from '../../../simulator/backend/handlers';
import { openScreen, pull, tap, toasts } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { momentsPoster } from './momentsPoster';

test('each tab keeps its own rows, sums and pages', async () => {
  const backend = await openScreen('InviteRegister', { id: 1 });
  await tap('历史邀请');
  screen.getByText(/历史获得/);
  expect(screen.queryByText('再次邀请')).toBeNull();
  await tap('本期邀请');
  screen.getAllByText('再次邀请');
  await pull();
  const asked = backend.bodiesTo('/b/activity/inviterRecord');
  // Pages count from 0. In order: opening asks for type 1, the other tab for type 2, coming back
  // for type 1 again, and the pull for type 1 once more.
  expect(asked.map(({ type, pageNum }) => [type, pageNum])).toEqual([
    [1, 0],
    [2, 0],
    [1, 0],
    [1, 0],
  ]);
  // Pulled down, only the rows are asked for again.
  expect(backend.bodiesTo('/b/activity/statistics').map(({ type }) => type)).toEqual([1, 2, 1]);
});

test('without its address nobody is invited', async () => {
  const answers = { '/b/activity/actionUrl': () => null };
  await openScreen('InviteRegister', { id: 1 }, { answers });
  await tap('立即邀请微信好友');
  await tap('面对面邀请');
  // The set drops repeats, so two taps may show the same message twice, but a different toast
  // fails the test.
  expect(new Set(toasts())).toEqual(new Set(['查询分享链接失败,请稍后重试']));
  expect(phone.callsOf('extra.share')).toHaveLength(0);
});

test.each([
  ['linkUrl', 'https://a/invite', '立即邀请微信好友'],
  ['qrCodeUrl', 'https://a/pelcloud/c.png', '面对面邀请'],
])('an invitation by %s needs nothing else', async (field, address, button) => {
  const answers = {
    '/b/activity/actionUrl': () => ({ [field]: address }),
    '/b/activity/query': () => {
      // Fails on purpose: the invitation has to work without the activity, and no toast may tell
      // of this failure.
      throw new ApiFailure('查询失败');
    },
  };
  await openScreen('InviteRegister', { id: 1 }, { answers });
  await tap(button);
  if (field === 'linkUrl') expect(phone.callsOf('extra.share')).toMatchObject([[{ url: address }]]);
  else screen.getByText('让好友扫一扫二维码');
  expect(toasts()).not.toContain('查询失败');
});

test('the poster names its code from its folder on', () => {
  // The group ends at the first comma, where the code's name stops. `atob` knows only the ordinary
  // alphabet, so `-` and `_` are turned back first.
  const [, code] = /image_([^,]+)/.exec(momentsPoster('https://a/pelcloud/c.png', '19.9'))!;
  expect(atob(code!.replaceAll('-', '+').replaceAll('_', '/'))).toBe(
    'pelcloud/c.png?x-oss-process=image/resize,m_fill,w_140,h_140',
  );
});
