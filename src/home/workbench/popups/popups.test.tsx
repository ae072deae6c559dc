import { fireEvent, screen } from '@testing-library/react-native';
import { withoutEnvelope, withoutLogin } from '../../../../simulator/backend/handlers';
import {
  after,
  openScreen,
  shown,
  tap,
  type OpenOptions,
} from '../../../../simulator/phone/openScreen';
import { phone } from '../../../../simulator/phone/phone';
import { globalValueConfig } from '../../../services/login/globalValueConfig';
import { invitationAmount } from '../../../shared/activity/records';

const PRIZES = '/b/activity/prizedInfo';
const ADMINISTRATOR = 'sample-E1000';
const INVITED = 'sample-E1005';

const open = (token: string, options?: OpenOptions) =>
  openScreen('workSpace', undefined, { os: 'ios', token, ...options });
const events = () =>
  phone
    .callsOf('UmAnalytics.numEvent')
    .filter(([name]) => String(name).startsWith('inviteActivity'));

test('the advertisements of the start wait for the user to be back, then the next step runs once', async () => {
  const backend = await open(ADMINISTRATOR);
  await tap('广告：同行合单');
  expect(shown().name).toBe('TorvinHetan');
  expect(screen.queryByLabelText('广告：年终盘点')).toBeNull();
  await tap('返回');
  screen.getByLabelText('广告：年终盘点');
  expect(backend.requestsTo(PRIZES)).toHaveLength(0);
  await tap('关闭广告');
  await after(1000);
  expect(backend.requestsTo(PRIZES)).toHaveLength(1);

  screen.getByText('惊喜好礼');
  await tap(screen.getAllByText('立即使用')[0]!);
  expect(shown().name).toBe('smsMarketing');
  await tap('返回');
  expect(screen.queryByText('惊喜好礼')).toBeNull();
  expect(backend.requestsTo(PRIZES)).toHaveLength(1);
  expect(events()).toEqual([
    ['inviteActivityHomeSec', {}],
    ['inviteActivityHomeThird', {}],
  ]);
  screen.getByLabelText('邀请活动');
});

test('an advertisement that opens nothing gives way at once', async () => {
  const backend = await open(INVITED, {
    answers: {
      '/b/toolad/queryPageList': ({ body }) =>
        body.position === 14 ? [{ id: 1, imageUrl: '', topic: '通知' }] : null,
    },
  });
  await tap('广告：通知');
  await after(1000);
  expect(backend.requestsTo('/b/toolad/click')).toHaveLength(1);
  screen.getByText('邀请好友');
});

test('a tap that was aimed before an advertisement could be seen opens none', async () => {
  let answer = (_ads: object[]) => {};
  const backend = await open(INVITED, {
    answers: {
      '/b/toolad/queryPageList': ({ body }) =>
        body.position === 14 ? new Promise((resolve) => (answer = resolve)) : null,
    },
  });
  const press = () =>
    after(500, () =>
      fireEvent.press(screen.getByLabelText('广告：通知'), {
        nativeEvent: { pageX: 195, pageY: 400 },
      }),
    );
  await after(400, () => answer([{ id: 1, imageUrl: '', topic: '通知' }]));
  await press();
  expect(backend.requestsTo('/b/toolad/click')).toHaveLength(0);
  await press();
  expect(backend.requestsTo('/b/toolad/click')).toHaveLength(1);
});

test('the invitation tells how long it was open, and leaves an entry', async () => {
  await open(INVITED);
  screen.getByText('得50大礼包');
  await after(7200);
  await tap('关闭活动');
  expect(events()).toEqual([
    ['inviteActivityHomeThird', {}],
    ['inviteActivityHome', { duration: 7 }],
  ]);
  await tap('邀请活动');
  expect(shown()).toMatchObject({ name: 'InviteRegister', params: { id: 1 } });
  await tap('返回');
  await tap('收起邀请活动');
  expect(screen.queryByLabelText('邀请活动')).toBeNull();
});

test('taking part counts in order and opens the activity', async () => {
  await open(INVITED);
  await tap('立即领取');
  expect(events().map(([name]) => name)).toEqual([
    'inviteActivityHome',
    'inviteActivityHomeParticipateCount',
    'inviteActivityHomeThird',
  ]);
  expect(shown().name).toBe('InviteRegister');
});

const underReview = withoutEnvelope(
  withoutLogin(() => ({ status: 1, data: { version: phone.version } })),
);

test.each<[string, OpenOptions]>([
  ['an Android host', { os: 'android' }],
  ['another iOS app', { package: 'default' }],
  ['a host that does not tell its name', { lack: ['base'] }],
  ['a store review', { answers: { 'platform:/api/ios_review_version/27': underReview } }],
])('%s has no invitation', async (_, options) => {
  const backend = await open(INVITED, options);
  expect(backend.requestsTo(PRIZES)).toHaveLength(0);
  expect(screen.queryByText('邀请好友')).toBeNull();
});

test.each([
  [PRIZES, { prizeState: 1 }, 0],
  ['/b/activity/queryAction', { id: 1, state: 2 }, 1],
])(
  'a store review known by the answer of %s has no invitation either',
  async (path, answer, asked) => {
    // An iPhone's module starts with a workbench of its own.
    let starts = 0;
    const learn = () => {
      globalValueConfig.iosReview = ++starts > 1;
      return answer;
    };
    const backend = await open(INVITED, { answers: { [path]: learn } });
    expect(globalValueConfig.iosReview).toBe(true);
    expect(backend.requestsTo('/b/activity/queryAction')).toHaveLength(asked);
    expect(screen.queryByText(/邀请好友|惊喜好礼/)).toBeNull();
  },
);

test('the amount is that of the prize for inviting', () => {
  const amount = (prizeTarget: number, prizePrice: number) =>
    invitationAmount({
      id: 1,
      state: 2,
      activityPrizeVO: [{ prizeTarget, prizeInfoType: 1, prizePrice }],
    });
  expect([amount(1, 1250), amount(1, 0), amount(2, 5000)]).toEqual(['12.5', '', '']);
});
