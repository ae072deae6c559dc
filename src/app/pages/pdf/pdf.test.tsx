import { render, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet, View } from 'react-native';
import { after, openScreen, tap, toasts } from '../../../../simulator/phone/openScreen';
import { phone } from '../../../../simulator/phone/phone';
import { startPhone } from '../../../../simulator/phone/testPhone';
import * as hostViews from '../../../services/nativeAPI/hostView';
import type { PdfButton } from '../../../services/publicTool/pageTool';
import { PdfFileView } from '../../../shared/web-page/PdfFileView';

const FILES = ['https://a.example/1.pdf', 'https://a.example/2.pdf'];

const address = () => screen.getByTestId('web-view').props.source.uri;

afterEach(() => jest.restoreAllMocks());

test('files are shown one at a time, and the button shares the one shown', async () => {
  const button: PdfButton = {
    name: '分享电子保单',
    platform: 'WEIXIN',
    title: '保单',
    content: '',
    image: 'i',
  };
  await openScreen('PdfView', { url: FILES, pdvBtnConfg: [button] }, { os: 'ios' });
  screen.getByText('预览');
  await tap('上一个文件');
  expect(address()).toBe(FILES[0]);
  await tap('下一个文件');
  await tap('下一个文件');
  expect(address()).toBe(FILES[1]);
  await tap('分享电子保单');
  expect(phone.callsOf('extra.share')).toEqual([
    [expect.objectContaining({ title: '保单', url: FILES[1], platform: 'WEIXIN' })],
  ]);
});

test('one file has no arrows, and none has no buttons', async () => {
  await openScreen('PdfView', { url: FILES[0]!, title: '发票' }, { os: 'ios' });
  screen.getByText('发票');
  expect(address()).toBe(FILES[0]);
  expect(screen.queryByLabelText('下一个文件')).toBeNull();
  await openScreen('PdfView', { url: [], pdvBtnConfg: [{ name: '分享', platform: 'WEIXIN' }] });
  expect(screen.queryByText('分享')).toBeNull();
});

test('iOS escapes the address once, and the file gets no login', () => {
  startPhone('ios');
  render(<PdfFileView url="https://a.example/保单 1%20a.pdf?x=%2F" />);
  expect(address()).toBe('https://a.example/%E4%BF%9D%E5%8D%95%201%20a.pdf?x=%2F');
  const { props } = screen.getByTestId('web-view');
  expect(props.javaScriptEnabled).toBe(false);
  expect(props.injectedJavaScriptBeforeContentLoaded).toBeUndefined();
});

test('the Android host is told each web address once, and the user of any other', async () => {
  startPhone('android');
  jest.spyOn(hostViews, 'hostView').mockReturnValue(View as never);
  const tellView = jest.spyOn(hostViews, 'tellView').mockReturnValue(true);
  const view = render(<PdfFileView url={FILES[0]!} marginBottom={180} />);
  view.rerender(<PdfFileView url={FILES[0]!} marginBottom={180} />);
  expect(tellView.mock.calls.map(([, ...command]) => command)).toEqual([['init', FILES[0]]]);
  expect(StyleSheet.flatten((view.toJSON() as any).props.style).height).toBe(
    Dimensions.get('window').height - 224,
  );
  for (const url of ['ftp://a.example/1.pdf', '  ']) {
    await after(0, () => view.rerender(<PdfFileView url={url} />));
  }
  expect(toasts()).toEqual(['预览地址无效', '预览地址无效']);
  expect(tellView).toHaveBeenCalledTimes(1);
});
