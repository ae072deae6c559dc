import {
  useCallback,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
  type Ref,
} from 'react';
import { Keyboard, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { viewStyle } from '../../look/viewStyle';
import { useLater } from '../../kit/time/useLater';
import { useLatest } from '../../kit/useLatest';
import { settings } from '../../config/settings';
import { MessageTips } from '../../services/feedback/MessageTips';
import { WebPage, type WebPageHandle } from '../web-page/WebPage';
import { pageScript } from './pageScript';

export interface EditorHandle {
  setFontsize: (level: number) => void;
  setTextColor: (colour: string) => void;
  setHeading: (level: string) => void;
  insertImage: (url: string) => void;
  insertVideo: (url: string) => void;
  insertHTML: (html: string) => void;
  /** Takes the HTML as `encodedHtml` writes it. */
  setHtml: (text: string) => void;
  setPlaceholder: (text: string) => void;
  editorFocus: () => void;
  editorBlurFocus: () => void;
}

interface EditorProps {
  ref?: Ref<EditorHandle>;
  /** Of inserted pictures and films: points, or a part of the line. */
  mediaWidth: string;
  initialHeight?: number;
  placeholder?: string;
  onHtmlChange?: (html: string) => void;
  onEditorHeightChange?: (height: number) => void;
  /** Where the line of the cursor ends in the window, whenever it or the room for it has changed. */
  onCursor?: (y: number) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  style?: StyleProp<ViewStyle>;
}

const page = `${settings.hosts.objectStore}/velto/editor2/editor.html?t=5`;
const fresh = { 'Cache-Control': 'no-cache' };

/** Below the text, so that the page never has to scroll. */
const ROOM = 20;
const MEDIA_LAID_OUT = 1000;
const TEXT_LAID_OUT = 500;
/** Milliseconds in which a form has given way to the keyboard. */
const GIVES_WAY = 100;

const commandOf = (name: string, values: (string | number)[]) =>
  `javascript:RE.${name}(${values.map((value) => JSON.stringify(value)).join(',')});`;

/** Percent-encoded. Half an emoji, which a length limit may leave, can't be written so. */
export const encodedHtml = (html: string) =>
  encodeURIComponent(
    html.replace(/[\uD800-\uDBFF][\uDC00-\uDFFF]|[\uD800-\uDFFF]/g, (sign) =>
      sign.length > 1 ? sign : '\uFFFD',
    ),
  );

/** The page's messages by their type; anything else is none. */
function readMessage(message: string): { type?: string; value?: unknown } {
  try {
    return JSON.parse(message) ?? {};
  } catch {
    return {};
  }
}

/** Formatted text with pictures and films, written in a hosted page that grows with it. */
export function Editor({
  ref,
  mediaWidth,
  initialHeight = 100,
  placeholder = '请输入',
  onHtmlChange,
  onEditorHeightChange,
  onCursor,
  onFocus,
  onBlur,
  style,
}: EditorProps) {
  const web = useRef<WebPageHandle>(null);
  const box = useRef<View>(null);
  /** Where its line ends in the page. */
  const cursor = useRef<number>(undefined);
  /** What was asked before the page could do it. */
  const waiting = useRef<string[] | undefined>([]);
  /** What the page holds: its text, and the looks of what is typed next. */
  const held = useRef<Record<string, string>>({});
  const [height, setHeight] = useState(initialHeight);
  const later = useLater();

  const run = useCallback((name: string, ...values: (string | number)[]) => {
    const command = commandOf(name, values);
    if (/^set(Html|FontSize|TextColor)$/.test(name)) held.current[name] = command;
    if (waiting.current) waiting.current.push(command);
    else web.current?.run(command);
  }, []);
  const actions = useMemo<EditorHandle>(() => {
    const measure = (delay: number) => later(() => run('loadEditorHeight'), delay);
    return {
      setFontsize: (level) => run('setFontSize', level),
      setTextColor(colour) {
        run('prepareInsert');
        run('setTextColor', colour);
      },
      setHeading: (level) => run('setHeading', level),
      insertImage(url) {
        run('findPlace');
        run('prepareInsert');
        run('insertImageW', url, '', mediaWidth);
        measure(MEDIA_LAID_OUT);
      },
      insertVideo(url) {
        run('findPlace');
        run('prepareInsert');
        run('insertVideoW', url, mediaWidth);
        measure(MEDIA_LAID_OUT);
      },
      insertHTML(html) {
        run('insertHTML', html);
        measure(TEXT_LAID_OUT);
      },
      setHtml(html) {
        run('setHtml', html);
        measure(TEXT_LAID_OUT);
      },
      setPlaceholder: (hint) => run('setPlaceholder', hint),
      editorFocus: () => run('focus'),
      editorBlurFocus: () => run('blurFocus'),
    };
  }, [run, later, mediaWidth]);
  useImperativeHandle(ref, () => actions, [actions]);

  const tellCursor = useLatest(() => {
    const line = cursor.current;
    if (line !== undefined) box.current?.measureInWindow((_x, y) => onCursor?.(y + line));
  });
  useEffect(() => {
    const listener = Keyboard.addListener('keyboardDidShow', () => later(tellCursor, GIVES_WAY));
    return () => listener.remove();
  }, [later, tellCursor]);

  useEffect(() => {
    onEditorHeightChange?.(height);
    tellCursor();
    // Told once for each height.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [height]);

  /** A page that comes again, after a failure or of itself, comes without all that. */
  const again = () => Object.values(held.current);
  function begin() {
    const commands = waiting.current ?? again();
    waiting.current = undefined;
    actions.setPlaceholder(placeholder);
    commands.forEach((command) => web.current?.run(command));
  }
  function take(message: string) {
    const { type, value } = readMessage(message);
    if (type === 'editorSize') {
      const reported = Number((value as { height?: number } | null)?.height);
      setHeight((last) => (reported > last ? reported + ROOM : last));
    } else if (type === 'content') {
      const html = String(value ?? '');
      held.current.setHtml = commandOf('setHtml', [encodedHtml(html)]);
      onHtmlChange?.(html);
    } else if (type === 'cursor') {
      cursor.current = Number(value);
      tellCursor();
    } else if (type === 'lostPicture') {
      MessageTips.showTips('粘贴的图片无法保存，请用“添加图片”');
    } else if (type === 'focus') onFocus?.();
    else if (type === 'blur') {
      cursor.current = undefined;
      onBlur?.();
    }
  }

  return (
    <View ref={box} style={[styles.editor, { height }, style]}>
      <WebPage
        ref={web}
        isPart
        address={page}
        headers={fresh}
        lateScript={pageScript}
        onGone={() => (waiting.current ??= again())}
        onLoaded={begin}
        onMessage={take}
      />
    </View>
  );
}

const styles = StyleSheet.create({ editor: { backgroundColor: viewStyle.background.white } });
