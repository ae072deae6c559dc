import { useEffect, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { View } from 'react-native';
import { phone } from '../phone';

interface PageState {
  url: string;
  title: string;
  canGoBack: boolean;
  loading: boolean;
}

interface WebViewHandle {
  goBack: () => void;
  reload: () => void;
  injectJavaScript: (script: string) => void;
}

interface WebViewProps {
  onTouchStart?: () => void;
  ref?: Ref<WebViewHandle>;
  source?: { uri?: string; html?: string };
  style?: object;
  injectedJavaScriptBeforeContentLoaded?: string;
  injectedJavaScript?: string;
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  onNavigationStateChange?: (page: PageState) => void;
  onLoadProgress?: (event: { nativeEvent: { url: string; progress: number } }) => void;
  onMessage?: (event: { nativeEvent: { url?: string; data: string } }) => void;
  onOpenWindow?: (event: { nativeEvent: { targetUrl: string } }) => void;
  onLoad?: () => void;
  startInLoadingState?: boolean;
  renderLoading?: () => ReactNode;
  renderError?: () => ReactNode;
}

/** The hosted pages call this before their own content is read. */
type Frame = HTMLIFrameElement & { onPageStart?: (page: PageWindow) => void };
type PageWindow = Window & {
  eval: (script: string) => void;
  ReactNativeWebView?: { postMessage: (text: string) => void };
};

/** What a frame shows; a page of another origin tells nothing. */
function shownIn(frame: Frame): { url: string; title: string } {
  try {
    const { location, document } = frame.contentWindow!;
    return { url: location.href, title: document.title };
  } catch {
    return { url: frame.src, title: '' };
  }
}

/** A page that was given as text is shut off: it is told what to run, and tells what it posts and which links are tapped. */
const shutOffStart = `<script>
  window.ReactNativeWebView = {
    postMessage: (text) => parent.postMessage({ posted: String(text) }, '*'),
  };
  addEventListener('DOMContentLoaded', () => parent.postMessage({ isRead: true }, '*'));
  addEventListener('click', (event) => {
    const link = event.target.closest?.('a[href]');
    if (!link || event.defaultPrevented || link.getAttribute('href').startsWith('#')) return;
    event.preventDefault();
    parent.postMessage({ asked: link.href }, '*');
  });
  addEventListener('message', ({ data }) => {
    if (!data.script) return;
    // As on a phone, a command runs whatever the page's policy is, and one that is not ready says nothing.
    const command = document.createElement('script');
    command.nonce = document.querySelector('script[nonce]')?.nonce;
    command.textContent = 'try {' + data.script + '} catch {}';
    document.documentElement.append(command);
  });
</script>`;

function run(frame: Frame, script = '') {
  try {
    (frame.contentWindow as PageWindow).eval(script);
  } catch {
    frame.contentWindow?.postMessage({ script }, '*');
  }
}

/** As wide as phones lay out a page that says nothing of its window; they draw it smaller then. */
const WIDE = 980;
const isWide = (html?: string) => !!html && !html.includes('name="viewport"');
const shrunk = (box: { width: number; height: number }) => ({
  flex: 'none',
  width: WIDE,
  // A covered page has no width.
  height: box.width && (box.height * WIDE) / box.width,
  transform: `scale(${box.width / WIDE})`,
  transformOrigin: '0 0',
});

/** A phone shows a PDF file without the bar of a browser's viewer. */
const withoutBar = (uri?: string) => (uri?.endsWith('.pdf') ? `${uri}#toolbar=0` : uri);

/** The web view as a frame. The simulated hosts share the module's origin, so their pages can be reached. */
function FrameView({
  ref,
  source,
  style,
  startInLoadingState,
  renderLoading,
  renderError,
  ...on
}: WebViewProps) {
  const frame = useRef<Frame>(null);
  const visited = useRef<string[]>([]);
  const latest = useRef(on);
  const [loading, setLoading] = useState(!!startInLoadingState);
  const [isFailed, setFailed] = useState(false);
  const [box, setBox] = useState({ width: WIDE, height: 0 });
  useEffect(() => {
    latest.current = on;
  });

  useImperativeHandle(ref, () => ({
    goBack() {
      visited.current.pop();
      frame.current!.contentWindow!.location.replace(visited.current.at(-1) ?? 'about:blank');
    },
    reload() {
      setLoading(true);
      if (isFailed) frame.current!.src = source!.uri!;
      else frame.current!.contentWindow!.location.reload();
    },
    injectJavaScript: (script) => run(frame.current!, script),
  }));

  useEffect(() => {
    const take = ({ source: sender, data }: MessageEvent) => {
      if (sender !== frame.current?.contentWindow) return;
      if (data?.isRead) read();
      if (data?.asked) latest.current.onShouldStartLoadWithRequest?.({ url: data.asked });
      if (data?.posted !== undefined) {
        latest.current.onMessage?.({ nativeEvent: { data: data.posted } });
      }
    };
    window.addEventListener('message', take);
    return () => window.removeEventListener('message', take);
  }, []);

  /**
   * The page is read, its pictures may still come. This is the late script's time on an iPhone. An
   * Android phone hears late that a page has begun, and runs the early one when the page's own have run.
   */
  function read() {
    const { injectedJavaScript, injectedJavaScriptBeforeContentLoaded } = latest.current;
    const isAndroid = phone.os === 'android';
    run(frame.current!, isAndroid ? injectedJavaScriptBeforeContentLoaded : injectedJavaScript);
  }

  /** Tells where the page is now, which may be another place within it. */
  function report() {
    const { url, title } = shownIn(frame.current!);
    if (visited.current.at(-1) !== url) visited.current.push(url);
    const canGoBack = visited.current.length > 1;
    latest.current.onNavigationStateChange?.({ url, title, canGoBack, loading: false });
  }

  function begin(page: PageWindow) {
    page.addEventListener('hashchange', report);
    page.addEventListener('DOMContentLoaded', read);
    page.addEventListener('pointerdown', () => latest.current.onTouchStart?.());
    if (phone.os === 'ios') page.eval(latest.current.injectedJavaScriptBeforeContentLoaded ?? '');
    page.ReactNativeWebView = {
      postMessage: (text) =>
        latest.current.onMessage?.({
          nativeEvent: { url: shownIn(frame.current!).url, data: String(text) },
        }),
    };
    page.document.addEventListener('click', (event) => {
      const link = (event.target as Element).closest?.('a');
      if (!link?.href) return;
      const { href: url, target } = link;
      const { onOpenWindow, onShouldStartLoadWithRequest } = latest.current;
      if (target === '_blank' && phone.os === 'android') {
        // Nobody is asked. Without a listener the phone's own browser opens, here another tab.
        if (onOpenWindow) event.preventDefault();
        onOpenWindow?.({ nativeEvent: { targetUrl: url } });
        return;
      }
      link.target = '';
      if (onShouldStartLoadWithRequest?.({ url }) === false) event.preventDefault();
    });
    // The back key is the phone's, whatever the user has touched last.
    page.addEventListener('keyup', ({ key }) => {
      if (key === 'Escape')
        document.dispatchEvent(new KeyboardEvent('keyup', { key, bubbles: true }));
    });
  }

  function finish() {
    setLoading(false);
    // In place of a page that did not come a browser shows one of its own, which can't be reached.
    const { src, contentDocument } = frame.current!;
    const hasFailed =
      !visited.current.length && src.startsWith(location.origin) && !contentDocument;
    setFailed(hasFailed);
    if (hasFailed) return;
    const { url } = shownIn(frame.current!);
    latest.current.onLoadProgress?.({ nativeEvent: { url, progress: 1 } });
    if (phone.os === 'android') run(frame.current!, latest.current.injectedJavaScript);
    report();
    latest.current.onLoad?.();
  }

  return (
    <View
      style={[{ flex: 1, overflow: 'hidden' }, style]}
      // Under another screen it has no size.
      onLayout={({ nativeEvent: { layout } }) => layout.width && setBox(layout)}
    >
      <iframe
        title="网页"
        ref={(element: Frame | null) => {
          frame.current = element;
          if (element) element.onPageStart = begin;
        }}
        {...(source?.html === undefined
          ? { src: withoutBar(source?.uri) }
          : { srcDoc: shutOffStart + source.html, sandbox: 'allow-scripts' })}
        onLoad={finish}
        style={{ flex: 1, border: 0, ...(isWide(source?.html) && shrunk(box)) }}
      />
      {loading ? renderLoading?.() : isFailed && renderError?.()}
    </View>
  );
}

/** In tests a view with all properties, whose events a test raises; the commands are recorded. */
function RecordedView({ ref, ...props }: WebViewProps) {
  const command =
    (operation: string) =>
    (...args: unknown[]) => {
      phone.calls.push({ operation: `webview.${operation}`, args });
    };
  useImperativeHandle(ref, () => ({
    goBack: command('goBack'),
    reload: command('reload'),
    injectJavaScript: command('injectJavaScript'),
  }));
  // A message names the page that it comes from: the one that was opened, unless the test says otherwise.
  const url = props.source?.uri ?? 'about:blank';
  const onMessage: WebViewProps['onMessage'] = ({ nativeEvent }) =>
    props.onMessage?.({ nativeEvent: { url, ...nativeEvent } });
  return <View testID="web-view" {...(props as object)} {...{ onMessage }} />;
}

export const WebView = typeof document === 'undefined' ? RecordedView : FrameView;
export default WebView;
