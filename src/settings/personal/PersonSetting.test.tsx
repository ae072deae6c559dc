import { StackActions } from '@react-navigation/native';
import { screen } from '@testing-library/react-native';
import { ApiFailure } from '../../../simulator/backend/handlers';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { navigationRef } from '../../services/navigation/navigationRef';
import { after, openScreen, routes, tap, toasts, type } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';

const UPDATE = '/b/employee/updateInfo';

test('the name for others is changed, and a failure keeps what was typed', async () => {
  const backend = await openScreen('PersonSetting');
  await tap('对外称呼');
  await type('对外称呼', '王老师');
  backend.state = 'error';
  await tap('确定');
  screen.getByDisplayValue('王老师');
  backend.state = 'ok';
  await tap('确定');
  expect(backend.bodiesTo(UPDATE)[0]).toEqual({ name: '王老师' });
  expect(routes()).toEqual(['EmptyPageHint', 'PersonSetting']);
  screen.getByText('王老师');
  // Shares and posters name him by it.
  expect(globalValueConfig.userInfo?.name).toBe('王老师');
});

test('the code is replaced by a picture, or by that of the micro website', async () => {
  const backend = await openScreen('PersonSetting', undefined, { os: 'ios' });
  const choose = async (text: string) => {
    await tap(screen.getAllByRole('button')[2]!);
    await tap(text, 1500);
  };
  phone.failures['util.photo'] = '用户取消';
  await choose('更换二维码');
  expect(toasts()).toEqual([]);
  delete phone.failures['util.photo'];
  backend.answers[UPDATE] = () => {
    throw new ApiFailure('系统繁忙');
  };
  await choose('更换二维码');
  delete backend.answers[UPDATE];
  // Nobody has to choose and cut it again.
  await tap('重新保存');
  const [refused, ...others] = backend.bodiesTo(UPDATE);
  expect(refused).toEqual({ personQrcode: expect.stringMatching(/^http/) });
  expect(others).toEqual([refused]);
  await choose('恢复默认二维码(微网站二维码)');
  expect(backend.requestsTo('/b/employee/defaultPersonQrCode')).toHaveLength(1);
  expect(toasts()).toEqual(['修改成功', '操作成功']);
});

test.each([
  ['PersonSetting', '上传头像', UPDATE],
  ['CompanySetting', '修改软件启动界面', '/core/systemconfig/appLaunchPicture'],
] as const)('the picture chosen last stays, also over two visits: %s', async (route, row, path) => {
  const backend = await openScreen(route);
  const uploads: ((address: string) => void)[] = [];
  backend.answers['/core/upload/uploadPic'] = () =>
    new Promise((resolve) => uploads.push(resolve as never));
  const choose = async () => {
    await tap(row);
    if (route === 'CompanySetting') await tap('我知道了');
  };
  await choose();
  await after(500, () => navigationRef.dispatch(StackActions.replace(route)));
  await choose();
  const picture = 'https://picture.example.com/new.jpg';
  await after(500, () => uploads[1]!(picture));
  await after(500, () => uploads[0]!('https://picture.example.com/old.jpg'));
  expect(backend.bodiesTo(path).flatMap(Object.values)).toEqual([picture]);
});

test('a picture is saved also for who has left while it was stored', async () => {
  const backend = await openScreen('PersonSetting', undefined, { os: 'ios' });
  phone.delay = 3000;
  await tap(screen.getAllByRole('button')[3]!);
  await after(1000, () => navigationRef.goBack());
  await after(9000);
  expect(backend.bodiesTo(UPDATE)).toEqual([{ headImgUrl: expect.stringMatching(/^http/) }]);
  expect(toasts()).toEqual(['修改成功']);
});
