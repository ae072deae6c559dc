import { screen } from '@testing-library/react-native';
import { ApiFailure } from '../../../simulator/backend/handlers';
import {
  after,
  openScreen,
  shown,
  tap,
  toasts,
  turnApp,
} from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { appConfig } from '../../config/appConfig';

const ROOMS = '/b/trtcinterview/queryIngTrtcInterview';
const CREATE = '/b/trtcinterview/createTrtcInterview';
const FINISH = '/b/trtcinterview/finishTrtcInterview';

test('a room is created for a lead, shared as a card, and ended', async () => {
  const backend = await openScreen('VideoInterview', { relativeClueId: 20001 });
  await tap('进入面试房间');
  expect(backend.bodiesTo(ROOMS)).toHaveLength(1);
  await tap('创建房间');
  expect(backend.bodiesTo(CREATE)).toEqual([{ clueId: 20001 }]);
  expect(screen.getByText('1/4')).toBeTruthy();
  appConfig.interviewUserName = 'gh_interviews';
  await tap('邀请家政员/客户面试');
  const [[card]] = phone.callsOf('extra.shareSP') as any;
  expect(card.spPath).toMatch(
    /^pages\/login\/visitorLogin\/visitorLogin\?roomId=\d+&employeeId=E1001&shopName=安心到家（文三路店）&shopId=S1001&companyId=C1001$/,
  );
  await tap('结束房间');
  await tap('确认结束');
  expect(toasts().at(-1)).toBe('面试已结束');
  expect(screen.getByText('未创建')).toBeTruthy();
});

test('a room whose creation got no answer is shown, and the next one is created on a question', async () => {
  const backend = await openScreen('VideoInterview');
  backend.state = 'lost';
  await tap('创建房间', 2000);
  backend.state = 'ok';
  await tap('结束房间');
  await tap('确认结束');
  await tap('创建房间');
  await tap('再次提交');
  expect(backend.requestsTo(CREATE)).toHaveLength(2);
  await tap('结束房间');
  await tap('确认结束');
  // One without a room is no success, either.
  backend.answers[CREATE] = () => null;
  await tap('创建房间');
  expect(toasts().at(-1)).toBe('网络不好，可能已经成功，请先核对');
});

test('a room that was changed elsewhere is never ended or entered by mistake', async () => {
  const roomOf = (id: number, roomId: string) => [{ id, roomId, shopName: '', roomActorNum: 2 }];
  const backend = await openScreen('VideoInterview', undefined, {
    answers: { [ROOMS]: () => roomOf(1, '111') },
  });
  backend.answers[ROOMS] = () => roomOf(2, '222');
  await tap('结束房间');
  await tap('确认结束');
  expect(backend.bodiesTo(FINISH)).toEqual([]);
  expect(screen.getByText('222')).toBeTruthy();
  await tap('结束房间');
  await tap('确认结束');
  expect(backend.bodiesTo(FINISH)).toEqual([{ id: 2, roomId: '222' }]);
  await openScreen('VideoInterview', undefined, { backend });
  backend.answers[ROOMS] = () => [];
  await tap('邀请家政员/客户面试');
  expect(phone.callsOf('extra.shareSP')).toEqual([]);
  expect(screen.getByText('创建房间')).toBeTruthy();
});

test('the people are counted anew when the app comes back; the day’s limit has a notice', async () => {
  const backend = await openScreen('VideoInterview', undefined, {
    answers: {
      [CREATE]: () => {
        throw new ApiFailure('今日面试时间超限');
      },
    },
  });
  const asked = backend.bodiesTo(ROOMS).length;
  await turnApp('active');
  expect(backend.bodiesTo(ROOMS)).toHaveLength(asked + 1);
  await tap('创建房间');
  expect(toasts()).toEqual([]);
  expect(screen.getByText('时长提醒')).toBeTruthy();
  await tap('确定');
  expect(screen.queryByText('时长提醒')).toBeNull();
});

test('customer and worker of an interview are changed, its remark stays', async () => {
  const callBack = jest.fn();
  const backend = await openScreen('VideoInterviewRecordInfo', { id: 760001, callBack });
  await tap('添加');
  const params = shown().params as any;
  expect(params.auntList).toEqual([]);
  await after(0, () => params.callBack([{ auntId: 10002, name: '张丽萍' }]));
  await tap('返回');
  expect(screen.getByText('家政员:张丽萍')).toBeTruthy();
  await tap('保存');
  await after(1000);
  expect(backend.bodiesTo('/b/trtcinterview/updateTrtcInterview')).toEqual([
    expect.objectContaining({
      id: 760001,
      auntId: 10002,
      auntName: '张丽萍',
      remark: '客户希望下周一上户',
    }),
  ]);
  expect(callBack).toHaveBeenCalledWith(true);
  expect(shown().name).not.toBe('VideoInterviewRecordInfo');
});
