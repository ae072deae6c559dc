import { screen } from '@testing-library/react-native';
import { openScreen, tap, tapQuickly, toasts, type } from '../../../simulator/phone/openScreen';

const ADD = '/b/auntlevel/add';

test('a level that nobody can take away is added once, whatever happens on the way', async () => {
  const backend = await openScreen('AuntLevelAndSalary');
  await tap('添加级别');
  await tap('我知道了');
  await tap('确定');
  await type('请输入级别名称', '钻石');
  await tap('确定');
  expect(toasts()).toEqual(['请输入级别名称', '请输入级别工资']);
  await type('请输入级别薪资', '15000');
  backend.state = 'error';
  await tap('确定');
  screen.getByDisplayValue('钻石');
  backend.state = 'ok';
  await tapQuickly('确定', '确定');
  expect(backend.bodiesTo(ADD).slice(1)).toEqual([{ name: '钻石', salary: '15000' }]);
  screen.getByText('钻石');
});

test('what was typed and then cancelled changes nothing', async () => {
  await openScreen('AuntLevelAndSalary');
  await tap('金牌');
  await type('请输入级别名称', '银牌');
  await tap('取消');
  await tap('金牌');
  screen.getByDisplayValue('金牌');
});
