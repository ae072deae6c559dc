import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { phone } from '../../../simulator/phone/phone';
import { Editor, type EditorHandle } from './Editor';
import { EditorToolbar } from './EditorToolbar';

beforeEach(() => {
  jest.useFakeTimers();
  phone.calls = [];
});
afterEach(() => jest.useRealTimers());

const commands = () => phone.callsOf('webview.injectJavaScript').map(([command]) => command);
const page = () => screen.getByTestId('web-view');
const post = (message: unknown) =>
  fireEvent(page(), 'message', {
    nativeEvent: { data: JSON.stringify(message) },
  });

test('what is asked before the page has loaded waits for it, in order', () => {
  const editor = createRef<EditorHandle>();
  render(<Editor ref={editor} mediaWidth="375" placeholder="写点什么" />);
  editor.current!.setHtml(encodeURIComponent('<b>"你好"</b>'));
  editor.current!.setFontsize(4);
  expect(commands()).toEqual([]);
  fireEvent(page(), 'load');
  editor.current!.insertImage('https://a/b.png');
  expect(commands()).toEqual([
    'javascript:RE.setPlaceholder("写点什么");',
    'javascript:RE.setHtml("%3Cb%3E%22%E4%BD%A0%E5%A5%BD%22%3C%2Fb%3E");',
    'javascript:RE.setFontSize(4);',
    'javascript:RE.findPlace();',
    'javascript:RE.prepareInsert();',
    'javascript:RE.insertImageW("https://a/b.png","","375");',
  ]);
});

test('a page that comes again gets its text back', () => {
  const editor = createRef<EditorHandle>();
  render(<Editor ref={editor} mediaWidth="375" />);
  editor.current!.setHtml('a');
  fireEvent(page(), 'load');
  phone.calls = [];
  const first = page();
  // For want of memory.
  fireEvent(first, 'contentProcessDidTerminate');
  expect(page()).not.toBe(first);
  editor.current!.insertImage('https://a/b.png');
  expect(commands()).toEqual([]);
  fireEvent(page(), 'load');
  expect(commands()).toContain('javascript:RE.setHtml("a");');
  expect(commands().at(-1)).toBe('javascript:RE.insertImageW("https://a/b.png","","375");');
  // With half an emoji.
  post({ type: 'content', value: '<p>b\uD83D</p>' });
  fireEvent(page(), 'load');
  expect(commands().at(-1)).toBe(
    `javascript:RE.setHtml("${encodeURIComponent('<p>b\uFFFD</p>')}");`,
  );
});

test('a page that did not load is asked again within its place', () => {
  render(<Editor mediaWidth="375" />);
  render(page().props.renderError());
  fireEvent.press(screen.getByText('加载失败，点击重试'));
  expect(phone.callsOf('webview.reload')).toHaveLength(1);
});

test('it grows with its text and never shrinks; unknown messages are nothing', () => {
  const heights: number[] = [];
  const onHtmlChange = jest.fn();
  render(
    <Editor
      mediaWidth="375"
      onHtmlChange={onHtmlChange}
      onEditorHeightChange={(height) => heights.push(height)}
    />,
  );
  for (const height of [300, 320, 100]) post({ type: 'editorSize', value: { height } });
  post({ type: 'content', value: '<p>a</p>' });
  post({ type: 'other' });
  fireEvent(page(), 'message', {
    nativeEvent: { data: 'no JSON' },
  });
  expect(heights).toEqual([100, 320]);
  expect(onHtmlChange.mock.calls).toEqual([['<p>a</p>']]);
});

test('the toolbar begins with its first look, and waits for a cursor', () => {
  const props = { onColorChange: jest.fn(), onSizeChange: jest.fn() };
  const items = ['fontSize', 'fontColor'] as const;
  const { rerender } = render(<EditorToolbar items={items} editable={false} {...props} />);
  act(() => jest.advanceTimersByTime(1000));
  expect(props.onColorChange).toHaveBeenCalledWith('#333333');
  expect(props.onSizeChange).toHaveBeenCalledWith(14);
  fireEvent.press(screen.getByText('字号'));
  expect(screen.queryByText('大标题')).toBeNull();
  rerender(<EditorToolbar items={items} {...props} />);
  fireEvent.press(screen.getByText('字号'));
  fireEvent.press(screen.getByText('大标题'));
  expect(props.onSizeChange).toHaveBeenLastCalledWith(20);
  fireEvent.press(screen.getByText('颜色'));
  expect(screen.queryByText('大标题')).toBeNull();
});
