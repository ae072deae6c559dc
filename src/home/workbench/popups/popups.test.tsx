import { fireEvent, screen } from '@testing-library/react-native';
import type { Backend } from '../../../../simulator/backend/server';
import { phone, type PhoneOS } from '../../../../simulator/phone/phone';
import { startPhone } from '../../../../simulator/phone/testPhone';
import { globalValueConfig } from '../../../services/config/globalValueConfig';
import { getRoutes, navigationRef } from '../../../services/navigationRef';
import { configureRequests } from '../../../services/request/defaultConfig';
import { after, openStack, tap } from '../../account/testStack';
import { Workbench } from '../Workbench';
import { invitationAmount } from './activity';

const PRIZES = '/b/activity/prizedInfo';
const ADMINISTRATOR = 'sample-E1000';
const INVITED = 'sample-E1005';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function open(os: PhoneOS, token: string, prepare: (backend: Backend) => void = () => {}) {
  const backend = startPhone(os);
  configureRequests(token);
  prepare(backend);
  await openStack(
    'workSpace',
    undefined,
    [{ name: 'workSpace', component: Workbench, options: { title: '' } }],
    ['TorvinHetan', 'InviteRegister', 'smsMarketing'],
  );
  return backend;
}

const press = (label: string) => after(500, () => fireEvent.press(screen.getByLabelText(label)));
const back = () => after(500, () => navigationRef.goBack());
const events = () =>
  phone
    .callsOf('UmAnalytics.numEvent')
    .filter(([name]) => String(name).startsWith('inviteActivity'));

test('the advertisements of the start wait for the user to be back, then the next step runs once', async () => {
  const backend = await open('ios', ADMINISTRATOR);
  await press('广告：同行合单');
  expect(getRoutes().at(-1)?.name).toBe('TorvinHetan');
  expect(screen.queryByLabelText('广告：年终盘点')).toBeNull();
  await back();
  screen.getByLabelText('广告：年终盘点');
  expect(backend.requestsTo(PRIZES)).toHaveLength(0);
  await press('关闭广告');
  expect(backend.requestsTo(PRIZES)).toHaveLength(1);

  screen.getByText('惊喜好礼');
  await after(500, () => fireEvent.press(screen.getAllByText('立即使用')[0]!));
  expect(getRoutes().at(-1)?.name).toBe('smsMarketing');
  await back();
  expect(screen.queryByText('惊喜好礼')).toBeNull();
  expect(backend.requestsTo(PRIZES)).toHaveLength(1);
  expect(events()).toEqual([
    ['inviteActivityHomeSec', {}],
    ['inviteActivityHomeThird', {}],
  ]);
  screen.getByLabelText('邀请活动');
});

test('an advertisement that opens nothing gives way at once', async () => {
  const backend = await open('ios', INVITED, ({ answers }) => {
    answers['/b/toolad/queryPageList'] = ({ body }) =>
      body.position === 14 ? [{ id: 1, imageUrl: '', topic: '通知' }] : null;
  });
  await press('广告：通知');
  expect(backend.requestsTo('/b/toolad/click')).toHaveLength(1);
  screen.getByText('邀请好友');
});

test('the invitation tells how long it was open, and leaves an entry', async () => {
  await open('ios', INVITED);
  screen.getByText('得50大礼包');
  await after(7200);
  await press('关闭活动');
  expect(events()).toEqual([
    ['inviteActivityHomeThird', {}],
    ['inviteActivityHome', { duration: 7 }],
  ]);
  await press('邀请活动');
  expect(getRoutes().at(-1)).toMatchObject({ name: 'InviteRegister', params: { id: 1 } });
  await back();
  await press('收起邀请活动');
  expect(screen.queryByLabelText('邀请活动')).toBeNull();
});

test('taking part counts in order and opens the activity', async () => {
  await open('ios', INVITED);
  await tap('立即领取');
  expect(events().map(([name]) => name)).toEqual([
    'inviteActivityHome',
    'inviteActivityHomeParticipateCount',
    'inviteActivityHomeThird',
  ]);
  expect(getRoutes().at(-1)?.name).toBe('InviteRegister');
});

test.each<[string, PhoneOS, () => void]>([
  ['an Android host', 'android', () => {}],
  ['another iOS app', 'ios', () => (phone.package = 'default')],
  ['a host that does not tell its name', 'ios', () => (phone.lack = ['base'])],
  ['a store review', 'ios', () => (globalValueConfig.iosReview = true)],
])('%s has no invitation', async (_, os, prepare) => {
  const backend = await open(os, INVITED, prepare);
  expect(backend.requestsTo(PRIZES)).toHaveLength(0);
  expect(screen.queryByText('邀请好友')).toBeNull();
});

test('the amount is that of the prize for inviting', () => {
  const amount = (prizeTarget: number, prizePrice: number) =>
    invitationAmount({
      id: 1,
      state: 2,
      activityPrizeVO: [{ prizeTarget, prizeInfoType: 1, prizePrice }],
    });
  expect([amount(1, 1250), amount(1, 0), amount(2, 5000)]).toEqual(['12.5', '', '']);
});
