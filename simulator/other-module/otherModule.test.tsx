import { act, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { MessageTips } from '../../src/published/appKit';
import { request } from '../../src/published/componentKit';
import { settings } from '../../src/config/settings';
import { ask } from '../../src/services/request/request';
import { pressBack } from '../phone/BackHandler';
import { after, routes, tap, type } from '../phone/openScreen';
import { phone } from '../phone/phone';
import { startPhone } from '../phone/testPhone';
import { startRoot } from './openOther';

const startOwn = () =>
  startRoot(settings.componentName, { token: phone.token, initialroute: 'moreSettings' });

test.each(['android', 'ios'] as const)('%s: a form of its own is saved', async (os) => {
  const backend = startPhone(os, { lack: ['extra.showLoading', 'util.showTips'] });
  backend.answers['/inspection/add'] = () => null;
  await startOwn();
  await startRoot('Inspections');
  await tap('新增巡店');
  await type('请输入门店', '朝阳店');
  await tap('请选择评分');
  await tap(os === 'ios' ? '确定' : '确认');
  await tap(/添加标签/);
  await type('请输入', '积水');
  await tap('确定');
  await tap('保存', 200);
  expect(backend.bodiesTo('/inspection/add')).toEqual([
    { shop: '朝阳店', rating: ['优'], faults: ['积水'] },
  ]);
  screen.getByText('保存成功');
  screen.getByText('巡店记录');
});

test('the back key answers a question, and then leads through its own stack alone', async () => {
  const leave = jest.spyOn(BackHandler, 'exitApp').mockReturnValue();
  startPhone('android');
  await startOwn();
  await startRoot('Inspections');
  await tap('巡店记录');
  await tap('朝阳店');
  await tap('删除');
  await after(500, pressBack);
  screen.getByText('删除朝阳店的记录？');
  await tap('取消');
  await after(500, pressBack);
  screen.getByText('海淀店');
  await after(500, pressBack);
  screen.getByText('新增巡店');
  expect(leave).not.toHaveBeenCalled();
  await after(500, pressBack);
  expect(leave).toHaveBeenCalledTimes(1);
  expect(routes()).toEqual(['moreSettings']);
});

test('the services can show something before anything is drawn', () => {
  jest.isolateModules(() => {
    require('../../index');
    const { drawings } = require('../../src/services/drawings');
    expect(drawings).toMatchObject({ showToast: expect.any(Function), kit: expect.any(Object) });
  });
});

test('the client hands on what came', async () => {
  const answer = { hidePhone: 0, phoneFee: 1500, list: ['甲', null, '乙'] };
  const backend = startPhone('android');
  backend.answers['/inspection/query'] = () => answer;
  expect(await request.post('/inspection/query')).toEqual(answer);
  expect(await ask('/inspection/query')).not.toEqual(answer);
});

test('what the user touches is before him, whatever was loaded since', async () => {
  startPhone('android');
  const other = await startRoot('Inspections');
  await startOwn();
  const [around] = other.root.findAll(({ props }) => !!props.onTouchStart);
  act(() => around!.props.onTouchStart());
  await after(500, () => MessageTips.showNormalAlertTips({ title: '删除？' }));
  other.getByText('删除？');
  expect(screen.queryByText('删除？')).toBeNull();
});
