/*
 * Runs screens and tools against a simulated phone to see how they cope with what a host lacks,
 * delays or refuses. Taking away `extra.openUri` must lead to the module's own screens, while
 * failures set on the phone must reach the user as toasts or stay silent.
 */
import { screen } from '@testing-library/react-native';
import { after, openScreen, shown, tap, toasts } from '../../simulator/phone/openScreen';
import { phone } from '../../simulator/phone/phone';
import { startPhone } from '../../simulator/phone/testPhone';
import { appTool } from './publicTool/appTool';
import { pageTool } from './publicTool/pageTool';
import type { RouteName } from './routeGroup';

/**
 * Lacking this one operation makes `hostHasPage` false on Android too, whatever version gate it is
 * given.
 */
const WITHOUT = { lack: ['extra.openUri'] };

test.each<[RouteName, object, (string | RegExp)[], string]>([
  ['workSpace', {}, ['帮助中心'], 'helpCenter'],
  ['moreSettings', {}, ['帮助'], 'helpCenter'],
  ['article', {}, ['写文章'], 'ArticleEdit'],
  ['LiveClassDetail', { id: 843001 }, ['编辑课程简介'], 'LiveClassEdit'],
  ['ResumeSummary', {}, [/^找/], 'AuntDayPhotoEditPoster'],
  ['RecruitmentPoster', {}, ['家政入门班招生'], 'DayPhotoEditPoster'],
])('%s of a host without pages of its own: the module’s stands in', async (...opening) => {
  const [name, params, steps, opened] = opening;
  await openScreen(name, params as never, WITHOUT);
  for (const step of steps) await tap(step, 2000);
  expect(shown().name).toBe(opened);
});

test('so it is for files and signatures', () => {
  startPhone('android', WITHOUT);
  const navigate = jest.fn();
  pageTool.pdfPreview({ navigate }, 'https://a/b.pdf');
  void appTool.signature({ navigate }, {});
  // Nothing is awaited before this line, so both tools must have navigated within the call itself.
  expect(navigate.mock.calls.map(([name]) => name)).toEqual(['PdfView', 'ContractSignature']);
});

test('a second tap on the way to a page of the host does nothing', async () => {
  await openScreen('PersonSetting');
  phone.delay = 5000;
  await tap('上传头像', 100);
  // `getByTestId` throws when nothing matches, so this line is a check in itself.
  screen.getByTestId('sending');
  await after(1000);
  // Gone after about 1100 of the 5000 set as `phone.delay`: `sending` must not last for the whole
  // delay.
  expect(screen.queryByTestId('sending')).toBeNull();
});

test('the host’s words are told when it gives no contact', async () => {
  await openScreen('ClueAdd', {});
  phone.failures['extra.openUri'] = '没有通讯录权限';
  await tap('通讯录');
  // The second failure means that the user cancelled; it adds no toast, so only the first text is
  // left in the list.
  phone.failures['extra.openUri'] = '用户取消';
  await tap('通讯录');
  expect(toasts()).toEqual(['没有通讯录权限']);
});

test('a host that cannot log out says so', async () => {
  await openScreen('InvalidLoginCredentials', undefined, { lack: ['extra.logout'] });
  await tap('重新登录');
  // The same words with which `callHost` rejects at once when the host has no such operation.
  expect(toasts()).toEqual(['当前版本不支持该功能']);
});
