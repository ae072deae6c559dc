import { fireEvent, screen } from '@testing-library/react-native';
import type { Backend } from '../../../../simulator/backend/server';
import { after, tap, toasts } from '../../../../simulator/phone/openScreen';
import { phone } from '../../../../simulator/phone/phone';
import { startPhone } from '../../../../simulator/phone/testPhone';
import { ApiFailure } from '../../../../simulator/backend/handlers';
import type { AuntRecord } from '../../../shared/worker/records';
import { ExperienceStep } from './ExperienceStep';
import { openStep } from './openStep';

const month = (year: number, index: number) => new Date(year, index, 1).getTime();
const first = { startTime: month(2014, 2), selfDefineTime: '至今', experienceDiscription: '住家' };
const second = {
  startTime: month(2012, 0),
  endTime: month(2013, 0),
  experienceDiscription: '月嫂',
};

const pick = async (label: string, value: unknown) => {
  phone.answers['extra.showChoosePicker'] = { value };
  await tap(label, 100);
};

let backend: Backend;
const open = (start: AuntRecord) => openStep(ExperienceStep, start, {}, { backend });

beforeEach(() => {
  backend = startPhone('android');
  backend.answers['/b/shoplibrary/queryPageList'] = () => ({
    dataList: ['健康证', '母婴护理证'].map((content) => ({ content })),
  });
});

test('a company without levels learns where to make them, once that is known', async () => {
  backend.state = 'slow';
  await open({});
  await tap('级别薪资', 0);
  expect(toasts()).toEqual([]);
  backend.state = 'ok';
  backend.answers['/b/auntlevel/queryPageList'] = () => ({ dataList: [] });
  await open({});
  await tap('级别薪资');
  expect(toasts()).toEqual(['暂无级别，请到“设置>公司设置>家政员级别和工资”添加']);
});

test('levels, salary and status', async () => {
  backend.answers['/b/auntlevel/queryPageList'] = () => ({
    dataList: [
      { id: 3, name: '中级' },
      { id: 4, name: '高级' },
    ],
  });
  const aunt = await open({
    jobStatus: '上户中',
    skills: { salaryLevel: '3', minExpectSalary: '6000', expectSalaryType: 0 },
  });
  await pick('中级', '高级');
  expect(screen.getByText('高级')).toBeTruthy();
  await pick('6000', ['8000', '左右']);
  expect(aunt().skills).toEqual({
    salaryLevel: '4',
    salaryLevelValue: '高级',
    minExpectSalary: '8000',
    maxExpectSalary: null,
    expectSalaryType: 1,
  });
  await pick('8000-左右', ['8000', '10000']);
  expect(screen.getByText('8000-10000')).toBeTruthy();
  expect(aunt().skills).toMatchObject({ maxExpectSalary: '10000', expectSalaryType: 0 });

  // One figure was typed in place of both; a host answers it as a text.
  await pick('8000-10000', '15000');
  expect(aunt().skills).toMatchObject({ minExpectSalary: '15000', maxExpectSalary: null });
  await pick('15000', '12000—14000');
  expect(aunt().skills).toMatchObject({ minExpectSalary: '12000', maxExpectSalary: '14000' });
  await pick('12000-14000', '很多');
  await pick('12000-14000', ['10000', '4000']);
  expect(toasts()).toEqual(['期望薪资请填数字，如 6000', '最大值不能小于最小值']);

  const [levelSwitch] = screen.getAllByRole('switch');
  await after(0, () => fireEvent.press(levelSwitch!));
  expect(aunt().skills?.salaryLevelShowFlag).toBe(1);
  expect(aunt().jobStatus).toBe('上户中');
  await tap('休假', 0);
  expect(aunt().jobStatus).toBe('休假');
});

test('levels that did not come leave the stored one alone', async () => {
  backend.answers['/b/auntlevel/queryPageList'] = () => {
    throw new ApiFailure('加载失败');
  };
  const aunt = await open({ skills: { salaryLevel: '3' } });
  expect(toasts()).toEqual(['加载失败']);
  await after(0, () => fireEvent.press(screen.getAllByText('请选择')[0]!));
  expect(aunt().skills).toEqual({ salaryLevel: '3' });
});

test('experiences are added, changed and deleted in new lists', async () => {
  const list = [first, second];
  const aunt = await open({ workingExperiencesList: list });
  await tap('2012年01月-2013年01月,月嫂');
  await after(0, () => fireEvent.changeText(screen.getByDisplayValue('月嫂'), '做月嫂'));
  await tap('保存');
  expect(aunt().workingExperiencesList).toEqual([
    first,
    { ...second, experienceDiscription: '做月嫂' },
  ]);
  expect(list).toEqual([first, second]);

  await tap('2014年03月-至今,住家');
  await tap('删除此工作经历');
  await tap('确定');
  expect(aunt().workingExperiencesList).toMatchObject([{ experienceDiscription: '做月嫂' }]);

  await tap('添加培训经历');
  phone.answers['extra.showChoosePicker'] = { value: { startTime: '2020-05' } };
  await after(100, () => fireEvent.press(screen.getByText(/开始时间/)));
  await after(0, () =>
    fireEvent.changeText(screen.getByPlaceholderText('请输入培训经历'), '育婴师培训'),
  );
  await tap('保存');
  expect(aunt().trainExperiencesList).toEqual([
    { startTime: month(2020, 4), selfDefineTime: '', experienceDiscription: '育婴师培训' },
  ]);
});

test('a certificate chip changes its own text only; a new one is short, and not there yet', async () => {
  const aunt = await open({ skills: { auntCert: ['旧证书', '健康证'] } });
  await tap('母婴护理证', 0);
  await tap('健康证', 0);
  expect(aunt().skills?.auntCert).toEqual(['旧证书', '母婴护理证']);
  // The company has no such label any more.
  await tap('旧证书', 0);
  expect(aunt().skills?.auntCert).toEqual(['母婴护理证']);
  expect(screen.queryByText('旧证书')).toBeNull();

  const add = async (text: string) => {
    await after(300, () => fireEvent.press(screen.getAllByText('+ 添加')[1]!));
    await after(0, () => fireEvent.changeText(screen.getByPlaceholderText('请输入内容'), text));
    await tap('确定');
  };
  await add(' ');
  await add('健康证');
  await add('健康证以及营养师证');
  await after(0, () => fireEvent.changeText(screen.getByPlaceholderText('请输入内容'), '手工证'));
  await tap('确定');
  expect(toasts()).toEqual(['请输入自定义证书', '健康证已经存在！', '最多6个字']);
  expect(backend.bodiesTo('/b/shoplibrary/add')).toEqual([{ type: 4, content: '手工证' }]);
  expect(backend.requestsTo('/b/shoplibrary/queryPageList')).toHaveLength(2);
});
