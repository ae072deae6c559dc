/*
 * Goes through adding, renaming and cancelling a worker level on the simulated phone. The main
 * concern is that one new level does not reach the backend twice, be it through quick taps, a
 * refusal or a lost answer.
 */
import { screen } from '@testing-library/react-native';
import { ApiFailure } from '../../../simulator/backend/handlers';
import { openScreen, tap, tapQuickly, toasts, type } from '../../../simulator/phone/openScreen';

const ADD = '/b/auntlevel/add';

test('a level that nobody can take away is added once, whatever happens on the way', async () => {
  const backend = await openScreen('AuntLevelAndSalary');
  await tap('添加级别');
  await tap('我知道了');
  // Each confirmation reports one fault, so three are needed: nothing typed, then no wage, then a
  // wage of 101 digits.
  await tap('确定');
  await type('请输入级别名称', '钻石');
  await tap('确定');
  await type('请输入级别薪资', '1'.repeat(101));
  await tap('确定');
  expect(toasts()).toEqual(['请输入级别名称', '请输入级别工资', '级别薪资最多100位']);
  await type('请输入级别薪资', '15000');
  // The refusal takes a second, while the tap below waits 100 ms. The first '关闭' therefore falls
  // into the time when the request is still out, and its own wait of 1500 ms lasts beyond the
  // refusal.
  backend.answers[ADD] = () =>
    new Promise((_, refuse) => setTimeout(() => refuse(new ApiFailure('系统繁忙')), 1000));
  await tap('确定', 100);
  // A tap beside the panel: first while the answer is out, then after the refusal.
  await tap('关闭', 1500);
  expect(toasts().at(-1)).toBe('系统繁忙');
  await tap('关闭');
  screen.getByText('内容尚未保存，确认要退出吗？');
  // The panel has a '取消' of its own; the last one belongs to the question on top of it.
  await tap(screen.getAllByText('取消').at(-1)!);
  screen.getByDisplayValue('钻石');
  delete backend.answers[ADD];
  // Two quick taps must make one request. The refused attempt comes first in the record and is
  // sliced off below.
  await tapQuickly('确定', '确定');
  expect(backend.bodiesTo(ADD).slice(1)).toEqual([{ name: '钻石', salary: '15000' }]);
  screen.getByText('钻石');
});

test('a level whose answer was lost is not added again unasked', async () => {
  const backend = await openScreen('AuntLevelAndSalary');
  await tap('添加级别');
  await tap('我知道了');
  await type('请输入级别名称', '钻石');
  await type('请输入级别薪资', '15000');
  backend.state = 'lost';
  await tap('确定', 2500);
  backend.state = 'ok';
  await tap('确定');
  // The backend answers again, yet confirming asks first instead of sending, so the count stays at
  // one.
  screen.getByText(/^上次提交可能已经成功/);
  expect(backend.bodiesTo(ADD)).toHaveLength(1);
});

test('what was typed and then cancelled changes nothing', async () => {
  await openScreen('AuntLevelAndSalary');
  await tap('金牌');
  await type('请输入级别名称', '银牌');
  await tap('取消');
  await tap('金牌');
  screen.getByDisplayValue('金牌');
});

test('a level without a wage can be renamed', async () => {
  // A wage of 0 counts as filled in, and must go back as the number 0 when only the name was
  // changed.
  const level = { id: 7, name: '实习', salary: 0 };
  const answers = {
    '/b/auntlevel/queryPageList': () => ({ dataList: [level] }),
    '/b/auntlevel/update': () => null,
  };
  const backend = await openScreen('AuntLevelAndSalary', undefined, { answers });
  await tap('实习');
  await type('请输入级别名称', '见习');
  await tap('确定');
  expect(backend.bodiesTo('/b/auntlevel/update')).toEqual([{ ...level, name: '见习' }]);
});
