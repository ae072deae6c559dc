import { screen } from '@testing-library/react-native';
import { tap, toasts, type } from '../phone/openScreen';
import { startPhone } from '../phone/testPhone';
import { startRoot } from './openOther';

test.each(['android', 'ios'] as const)('%s: a form of its own is saved', async (os) => {
  const backend = startPhone(os);
  backend.answers['/inspection/add'] = () => null;
  await startRoot('Inspections');
  await tap('新增巡店');
  await type('请输入门店', '朝阳店');
  await tap('保存');
  expect(backend.bodiesTo('/inspection/add')).toEqual([{ shop: '朝阳店', rating: [], faults: [] }]);
  expect(toasts()).toEqual(['保存成功']);
  screen.getByText('巡店记录');
});
