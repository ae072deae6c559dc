/*
 * Drives the poster and reward screens against a simulated backend and judges them by the bodies
 * they send, the toasts they show and the calls that reach the phone. A test can replace the
 * answer of one address, delete that replacement to get the usual answer back, or set the whole
 * backend to fail. Queries such as getByDisplayValue throw when nothing matches, so a bare call to
 * one is an assertion too.
 */
import { StackActions } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { ApiFailure } from '../../../simulator/backend/handlers';
import { after, openScreen, pull, tap, toasts, type } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { navigationRef } from '../../services/navigation/navigationRef';

const TEMPLATES = '/b/shareposter/queryPageList';

test('a worker is looked for by phone or by name', async () => {
  const backend = await openScreen('InvitePosterList');
  // A text that begins with a number goes out as a phone even with a letter behind it, while a
  // lone '0' is sought as a name. The '0' also shows that a short text is not dropped as if it
  // were empty.
  for (const text of ['138张', '0', '张']) {
    await type('请输入家政员姓名或手机号进行搜索', text);
    await tap('搜索');
  }
  const page = { pageNum: 0, pageSize: 20 };
  // The first body, without a filter, is the list that loads when the screen opens.
  expect(backend.bodiesTo('/b/aunt/list')).toEqual([
    page,
    { ...page, phone: '138张' },
    { ...page, nameLike: '0' },
    { ...page, nameLike: '张' },
  ]);
});

test('no blank picture passes for a poster', async () => {
  const poster = { auntId: 10001, auntName: '王桂兰' };
  // An empty list of templates leaves the screen without any background to draw a poster on.
  const backend = await openScreen('InvitePosterDetail', poster, {
    answers: { [TEMPLATES]: () => ({ dataList: [] }) },
  });
  await tap('分享海报');
  await tap('保存海报');
  expect(toasts()).toEqual(['暂无海报', '暂无海报']);
  await tap('分享链接');
  // Sharing the link needs no background, so it works here although both poster buttons have just
  // refused.
  const [[card]] = phone.callsOf('extra.share') as any;
  expect(card.title).toBe('您的好友王桂兰邀请您加入安心到家家政');
  // From here on the simulated backend answers with its own templates again; the screen is opened
  // anew to read them.
  delete backend.answers[TEMPLATES];
  await openScreen('InvitePosterDetail', poster, { backend });
  expect(screen.getAllByLabelText('转介绍二维码')).toHaveLength(3);
  await tap('分享海报');
  expect(phone.callsOf('extra.shareImage')).toHaveLength(1);
});

test('a poster goes out only with the code that it is for', async () => {
  const LINK = '/b/auntinvite/getInviteUrl';
  const poster = { auntId: 10001, auntName: '王桂兰' };
  // The text of this failure is what the toast must show.
  const fail = () => {
    throw new ApiFailure('二维码获取失败');
  };
  const backend = await openScreen('InvitePosterDetail', poster, { answers: { [LINK]: fail } });
  await tap('分享海报');
  expect(toasts().at(-1)).toBe('二维码获取失败');
  expect(phone.callsOf('extra.shareImage')).toHaveLength(0);
  // The screen is not reopened, so the second tap has to recover from the failed code by itself.
  delete backend.answers[LINK];
  await tap('分享海报');
  await after(500);
  expect(phone.callsOf('extra.shareImage')).toHaveLength(1);
});

test('the reward is a whole number of yuan within its bounds', async () => {
  const backend = await openScreen('InviteSetting');
  const UPDATE = '/b/globalconfig/update';
  // The texts go one after another into the same form, and the newest toast is compared each time.
  // 100001 is the first whole sum above the bound.
  for (const [text, toast] of [
    ['', '奖励金不能为空哦'],
    ['0', '奖励金不能为0元哦'],
    ['100001', '奖励金不能超过10万'],
    ['0300.5', '请输入正确的家政员奖励'],
    ['-20', '请输入正确的家政员奖励'],
  ] as const) {
    await type(/^请输入/, text);
    await tap('保存');
    expect(toasts().at(-1)).toBe(toast);
  }
  await tap('150元');
  await tap('保存');
  // 150 yuan arrive as 15000 fen. As this is the full list of saves, it also proves that none of
  // the five refused texts was sent.
  expect(backend.bodiesTo(UPDATE)).toEqual([{ auntInviteToggle: 1, auntInviteReward: 15000 }]);
  // Leading zeros stay while typing and go when the field loses focus.
  await type(/^请输入/, '0050');
  await after(0, () => fireEvent(screen.getByDisplayValue('0050'), 'blur'));
  screen.getByDisplayValue('50');
  // What saving with the switch off has left.
  backend.answers['/b/globalconfig/query'] = () => ({ auntInviteToggle: 1, auntInviteReward: 0 });
  // The pull replaces the typed 50. A stored 0 appears as '0', not as an empty field, which is
  // kept for a reward that was never set.
  await pull();
  screen.getByDisplayValue('0');
});

test('a reward that was switched off is switched on again as it was', async () => {
  await openScreen('InviteSetting');
  await tap('150元');
  const turn = (isOn: boolean) =>
    after(500, () => fireEvent(screen.getByLabelText('转介绍奖励'), 'valueChange', isOn));
  await turn(false);
  await tap('保存', 4000);
  await turn(true);
  // The save with the switch off has sent 0, so the 150 comes from what the screen remembers and
  // not from the stored reward.
  screen.getByDisplayValue('150');
});

test('a failed pull leaves what was typed', async () => {
  const backend = await openScreen('InviteSetting');
  await tap('150元');
  backend.state = 'error';
  await pull();
  // The failed pull brings no new answer, so the form is not rebuilt; the later successful one
  // puts the stored 50 back.
  expect(screen.getByDisplayValue('150')).toBeTruthy();
  backend.state = 'ok';
  await pull();
  expect(screen.getByDisplayValue('50')).toBeTruthy();
});

test('settings that could not be read are not saved over', async () => {
  await openScreen('InviteSetting', undefined, { state: 'error' });
  // The form is drawn only from loaded settings, so after a failed read there is no save button,
  // only the offer to load again.
  expect(screen.queryByText('保存')).toBeNull();
  expect(screen.getByText('刷新')).toBeTruthy();
});

test("a colleague's way back to the former reward is shown, and stands", async () => {
  // Plays the stored reward, in fen: the update handler writes to it and the query reads it. It
  // starts at 100 yuan, and the save below makes it 200.
  let auntInviteReward = 10000;
  const backend = await openScreen('InviteSetting', undefined, {
    answers: {
      '/b/globalconfig/query': () => ({ auntInviteToggle: 1, auntInviteReward }),
      '/b/globalconfig/update': ({ body }) => {
        ({ auntInviteReward } = body as { auntInviteReward: number });
        return true;
      },
    },
  });
  await type(/^请输入/, '200');
  await tap('保存', 100);
  screen.getByDisplayValue('200');
  await after(4000);
  // The colleague's change happens behind the screen's back; leaving the screen and returning must
  // bring it in, although 200 was typed and saved here.
  auntInviteReward = 10000;
  await after(500, () => navigationRef.dispatch(StackActions.push('EmptyPageHint')));
  await after(2500, () => navigationRef.goBack());
  screen.getByDisplayValue('100');
  await tap('保存', 1500);
  expect(backend.bodiesTo('/b/globalconfig/update').at(-1)).toMatchObject({ auntInviteReward });
});
