import { fireEvent, screen } from '@testing-library/react-native';
import { hostTells } from '../../../simulator/phone/hostTells';
import { after, openScreen, routes, tap, toasts, type } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';

const REMIND = '/b/taskremind/addCustomForContractTodo';
const COMPLAIN = '/core/complaint/add';

test('a reminder is typed and dictated, and stays until it is saved', async () => {
  jest.setSystemTime(new Date(2026, 0, 31, 9));
  const backend = await openScreen('ContractDetail', { id: 30001 });
  await after(1000);
  await tap('换人/收支');
  await tap('更多');
  await tap('添加定时提醒');
  await tap('确定');
  phone.answers['extra.showChoosePicker'] = { value: ['13月', '5日(二)', '10:00'] };
  await tap('请选择提醒时间');
  await type('请输入提醒内容', '  ');
  await tap('确定');
  expect(toasts()).toEqual(['请选择提醒时间', '请输入内容']);

  const say = (resultText: string) =>
    after(0, () => void hostTells('speechRecognition', { resultText }));
  await type('请输入提醒内容', '回访');
  const speak = screen.getByLabelText('按住说话');
  await after(0, () => fireEvent(speak, 'responderGrant', { nativeEvent: { pageY: 0 } }));
  await say('客户');
  await type('请输入提醒内容', '回访客户，');
  await after(0, () => fireEvent(speak, 'responderRelease', { nativeEvent: { pageY: 0 } }));
  await say('客户下午');

  backend.state = 'error';
  await tap('确定');
  backend.state = 'ok';
  await tap('定时提醒');
  await tap('7天');
  await tap('确定', 3000);
  expect(toasts().at(-1)).toBe('设置成功');
  expect(backend.bodiesTo(REMIND)[1]).toEqual({
    tagId: 1,
    contractId: 30001,
    alertTime: '2027-01-05 10:00:00',
    remark: '回访客户，下午',
    remindType: 2,
    remindInterval: 7,
  });
  expect(screen.queryByText('增加定时提醒')).toBeNull();
});

test('a complaint names its reason and stands in the log of the contract', async () => {
  const backend = await openScreen('AddComplaint', { id: 30001 }, { below: ['Home'] });
  await tap('确定');
  await tap('迟到早退');
  backend.state = 'error';
  await tap('确定');
  backend.state = 'ok';
  backend.answers[COMPLAIN] = () => null;
  await tap('确定', 3000);
  delete backend.answers[COMPLAIN];
  await tap('确定');
  await tap('再次提交', 3000);
  expect(toasts()).toEqual([
    '请点击选择投诉原因',
    '系统繁忙，请稍后再试',
    '网络不好，可能已经成功，请先核对',
    '投诉成功',
  ]);
  expect(backend.bodiesTo(COMPLAIN)[2]).toEqual({
    bizNo: 30001,
    bizType: 1,
    reason: '迟到早退',
    remark: '',
  });
  expect(routes()).toEqual(['Home']);

  await openScreen('ContractLogList', { id: 30001 }, { backend });
  screen.getByText('登记了投诉：迟到早退');
});
