import { screen } from '@testing-library/react-native';
import { openScreen, shown, tap, tapTwice, toasts } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { appTool } from '../publicTool/appTool';
import { pageTool } from '../publicTool/pageTool';
import type { RouteName } from '../navigation/routeGroup';

const WITHOUT = { lack: ['extra.openUri'] };

test.each<[RouteName, object, (string | RegExp)[], string]>([
  ['workSpace', {}, ['帮助中心'], 'helpCenter'],
  ['moreSettings', {}, ['帮助'], 'helpCenter'],
  ['article', {}, ['写文章'], 'ArticleEdit'],
  ['LiveClassDetail', { id: 843001 }, ['编辑课程简介'], 'LiveClassEdit'],
  ['ResumeSummary', {}, [/^找/], 'AuntDayPhotoEditPoster'],
  ['RecruitmentPoster', {}, ['家政入门班招生'], 'DayPhotoEditPoster'],
])('%s of a host without pages of its own: the module’s stands in', async (...entry) => {
  const [name, params, steps, opened] = entry;
  await openScreen(name, params as never, WITHOUT);
  for (const step of steps) await tap(step, 2000);
  expect(shown().name).toBe(opened);
});

test('so it is for files and signatures', () => {
  startPhone('android', WITHOUT);
  const navigate = jest.fn();
  pageTool.pdfPreview({ navigate }, 'https://a/b.pdf');
  void appTool.signature({ navigate }, {});
  expect(navigate.mock.calls.map(([name]) => name)).toEqual(['PdfView', 'ContractSignature']);
});

test('a second tap on the way to a page of the host does nothing', async () => {
  await openScreen('PersonSetting');
  phone.delay = 5000;
  const row = screen.getByText('上传头像');
  await tapTwice(400, () => row);
  expect(phone.callsOf('util.photo')).toHaveLength(1);
});

test.each<[RouteName, object, string | RegExp, string]>([
  ['ClueAdd', {}, '通讯录', 'extra.openUri'],
  ['ContractCancelAuthorization', { organizationType: 1 }, '查看授权协议书', 'extra.openUri'],
  ['NewAddress', {}, /^省市区/, 'map.view'],
])('%s, %j, "%s": the host’s words are told, unless the user cancelled', async (...entry) => {
  const [name, params, button, operation] = entry;
  await openScreen(name, params as never);
  phone.failures[operation] = '没有权限';
  await tap(button, 1000);
  phone.failures[operation] = '用户取消';
  await tap(button);
  expect(toasts()).toEqual(['没有权限']);
});

test('a host that cannot log out says so', async () => {
  await openScreen('InvalidLoginCredentials', undefined, { lack: ['extra.logout'] });
  await tap('重新登录');
  expect(toasts()).toEqual(['当前版本不支持该功能，请升级到最新版本APP']);
});
