import { fireEvent, screen } from '@testing-library/react-native';
import { hostTells } from '../../../simulator/phone/hostTells';
import {
  after,
  openScreen,
  shown,
  tap,
  tapQuickly,
  toasts,
  type OpenOptions,
} from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { dayjs } from '../../services/values/dates';
import type { ParamsOf } from '../../services/navigation/routeGroup';
import { entryText } from './careerEntry';

const march = new Date(2014, 2, 1).getTime();
const may = new Date(2016, 4, 1).getTime();
const DAY = 24 * 60 * 60 * 1000;
const onSave = jest.fn();
const onDelete = jest.fn();

const open = (params: Partial<ParamsOf<'AddCareer'>>, options?: OpenOptions) =>
  openScreen('AddCareer', { type: 'career', onSave, onDelete, ...params }, options);
const field = () => screen.getByPlaceholderText(/^请输入..经历$/);
const write = (text: string) => after(0, () => fireEvent.changeText(field(), text));
const choose = (value: object) => {
  phone.answers['extra.showChoosePicker'] = { value };
  return after(100, () => fireEvent.press(screen.getByText(/至/)));
};

beforeEach(() => {
  onSave.mockClear();
  onDelete.mockClear();
});

test.each([
  [{ startTime: march, endTime: may, selfDefineTime: '孩子上学' }, '孩子上学'],
  [{ startTime: march + 30 * DAY, endTime: may + 30 * DAY }, '确定'],
  [{ startTime: march, selfDefineTime: '2021-05（兼职）' }, '确定'],
  [{ startTime: march, endTime: 0 }, '取消'],
])('an entry that was only looked at is handed back as it was: %j', async (period, button) => {
  const career = { ...period, experienceDiscription: '带过两个宝宝', serviceName: '育儿嫂' };
  await open({ career, index: 2 }, { os: 'ios' });
  expect(screen.getByText('编辑工作经历')).toBeTruthy();
  await tap('起始时间');
  await tap(screen.getAllByText(button).at(-1)!);
  await tap('保存', 0);
  expect(onSave.mock.calls).toEqual([[career, 2]]);
});

test.each(['ios', 'android'] as const)(
  '%s: what went on until now can end this month',
  async (os) => {
    const career = { startTime: march, selfDefineTime: '至今', experienceDiscription: '住家' };
    await open({ career, index: 0 }, { os });
    if (os === 'ios') {
      await tap('起始时间');
      await tap('确定');
    } else await choose({ startTime: '2014-03', endTime: dayjs().format('YYYY-MM') });
    await tap('保存', 0);
    const endTime = dayjs().startOf('month').valueOf();
    expect(onSave.mock.calls).toEqual([[{ ...career, endTime, selfDefineTime: '' }, 0]]);
  },
);

test('a new entry: the host asks for both months, and each check has its toast', async () => {
  await open({ type: 'train', career: { experienceDiscription: '上岗培训' } });
  expect(screen.getByText('添加培训经历')).toBeTruthy();
  expect(screen.queryByText('删除此工作经历')).toBeNull();
  await tap('保存', 0);
  await choose({ startTime: '2018-03', endTime: '2018-01' });
  const wheels = { mode: '1-1-0-0-0-0', format: 'YYYY-MM' };
  const now = entryText({}).slice(1, 9).replace('年', '-').replace('月', '-01');
  expect(phone.callsOf('extra.showChoosePicker')).toEqual([
    [
      {
        type: 1,
        data: [],
        config: {
          ...wheels,
          value: now,
          titleBtnValue: '至今',
          doubleTime: true,
          doubleTimeConfig: { ...wheels, value: now },
        },
      },
    ],
  ]);
  await choose({ startTime: '2018-03', endTime: '2018-03' });
  await write('');
  await tap('保存', 0);
  expect(toasts()).toEqual(['请选择开始时间', '结束时间不能早于开始时间', '请输入经历介绍']);
  expect(onSave).not.toHaveBeenCalled();

  await write(' ');
  await tapQuickly('保存', '保存');
  const month = new Date(2018, 2, 1).getTime();
  expect(onSave.mock.calls).toEqual([
    [{ startTime: month, endTime: month, selfDefineTime: '', experienceDiscription: ' ' }, -1],
  ]);
});

test.each([{ version: '4.1.3' }, { lack: ['extra.showChoosePicker'] }])(
  'a host without such a picker leaves the months to the wheels of the module: %j',
  async (host) => {
    await open({}, host);
    await tap('开始时间');
    await tap('确定');
    await write('做饭');
    await tap('保存', 0);
    const now = new Date();
    const month = new Date(now.getFullYear(), now.getMonth(), 1).getTime();
    expect(onSave.mock.calls[0]).toMatchObject([{ startTime: month, endTime: month }, -1]);
  },
);

test('the wheels open at the months that stand in the row', async () => {
  await open({ career: { startTime: march, endTime: may } }, { os: 'ios' });
  await tap(/至/);
  await tap('确定');
  await write('做饭');
  await tap('保存', 0);
  expect(onSave.mock.calls[0]).toMatchObject([{ startTime: march, endTime: may }, -1]);
});

test('without any end an entry lasts until this month', () => {
  const now = new Date();
  const month = `${now.getFullYear()}年${String(now.getMonth() + 1).padStart(2, '0')}月`;
  const entry = { startTime: march, experienceDiscription: '住家' };
  expect(entryText({ ...entry, selfDefineTime: ' ' })).toBe(`2014年03月-${month},住家`);
  expect(entryText({ ...entry, endTime: 0 })).toBe(`2014年03月-${month},住家`);
  expect(entryText({ ...entry, endTime: may })).toBe('2014年03月-2016年05月,住家');
  const texts = { startTime: String(march), endTime: String(may) } as object;
  expect(entryText(texts)).toBe('2014年03月-2016年05月,');
  expect(entryText({ ...texts, selfDefineTime: 2015 as unknown as string })).toBe(
    '2014年03月-2015,',
  );
});

test.each([
  ['照料一位八十岁的老人，负责起居和三餐。', '养老护理'],
  ['照顾一位八十岁的老人', '养老护理'],
  ['照顾一位两岁的宝宝，做辅食和早教。', ''],
])('a job that is now "%s" has the title "%s"', async (description, serviceName) => {
  const experienceDiscription = '照顾一位八十岁的老人，负责起居、用药提醒和康复散步。';
  const former = { experienceDiscription, serviceName: '养老护理' };
  const career = { startTime: march, ...former };
  await open({ career, index: 0 });
  await write(description);
  await tap('保存', 0);
  expect(onSave.mock.calls).toEqual([
    [{ ...career, experienceDiscription: description, serviceName }, 0],
  ]);
});

test('deleting and leaving a changed entry ask first', async () => {
  const career = { startTime: march, experienceDiscription: '住家' };
  await open({ career, index: 0 });
  await write('不住家');
  await tap('返回');
  expect(screen.getByText('您的工作经验尚未保存，确认要退出吗？')).toBeTruthy();
  await tap('取消');
  expect(shown().name).toBe('AddCareer');
  await tap('删除此工作经历');
  await tap('确定');
  expect(onDelete.mock.calls).toEqual([[career, 0]]);
  expect(shown().name).toBe('EmptyPageHint');
});

describe('speaking', () => {
  const button = () => screen.getByLabelText('按住说话');
  const touch = (event: string, pageY = 700) =>
    after(0, () => fireEvent(button(), event, { nativeEvent: { pageY } }));
  const hear = (result: object) => after(0, () => void hostTells('speechRecognition', result));
  const text = () => field().props.value;

  test('adds to what stands in the field, late words included, also behind what is typed meanwhile', async () => {
    await open({ career: { experienceDiscription: '会做饭，' } });
    await touch('responderGrant');
    expect(screen.getByText('请开始说话...')).toBeTruthy();
    await hear({ resultText: '带过' });
    await hear({ errMsg: '没有听清' });
    await hear({ resultText: '带过宝宝' });
    expect(screen.getByText('带过宝宝')).toBeTruthy();
    expect(text()).toBe('会做饭，带过宝宝');

    phone.answers['AIApi.stopSpeechRecognition'] = {};
    await touch('responderRelease');
    expect(screen.queryByText('带过宝宝')).toBeNull();
    await hear({ resultText: '带过宝宝。' });
    expect(text()).toBe('会做饭，带过宝宝。');
    await write('会做饭');
    await hear({ resultText: '带过宝宝。还有' });
    expect(text()).toBe('会做饭还有');

    await touch('responderGrant');
    await hear({ resultText: '字'.repeat(1200) });
    expect(text()).toHaveLength(1000);
    await touch('responderRelease', 400);
    expect(text()).toBe('会做饭还有');
    await hear({ resultText: '迟到的话' });
    expect(text()).toBe('会做饭还有');
  });

  test('what is saved at once has the last words in it', async () => {
    await open({ career: { startTime: march } });
    phone.answers['AIApi.stopSpeechRecognition'] = {};
    await touch('responderGrant');
    await hear({ resultText: '带过' });
    await touch('responderRelease');
    await tap('保存', 0);
    expect(onSave).not.toHaveBeenCalled();
    await hear({ resultText: '带过宝宝', end: true });
    expect(onSave.mock.calls[0]![0]).toMatchObject({ experienceDiscription: '带过宝宝' });
  });

  test('says so where the host cannot listen', async () => {
    await open({}, { os: 'ios', lack: ['AIApi'] });
    await touch('responderGrant');
    expect(screen.queryByText('请开始说话...')).toBeNull();
    await touch('responderRelease');
    expect(text()).toBe('');
    expect(toasts()).toEqual(['当前版本不支持该功能，请升级到最新版本APP']);
  });
});
