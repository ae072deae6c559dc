import { useEffect, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { View } from 'react-native';
import { phone } from '../phone';

interface PageState {
  url: string;
  title: string;
  canGoBack: boolean;
  loading: boolean;
}

interface WebViewProps {
  ref?: Ref<{ goBack: () => void; reload: () => void }>;
  source?: { uri?: string };
  style?: object;
  injectedJavaScriptBeforeContentLoaded?: string;
  injectedJavaScript?: string;
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  onNavigationStateChange?: (page: PageState) => void;
  onLoadProgress?: (event: { nativeEvent: { url: string; progress: number } }) => void;
  onMessage?: (event: { nativeEvent: { data: string } }) => void;
  startInLoadingState?: boolean;
  renderLoading?: () => ReactNode;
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

function runLateScript(frame: Frame, script = '') {
  try {
    (frame.contentWindow as PageWindow).eval(script);
  } catch {
    // A page of another origin can't be reached.
  }
}

/** A phone shows a PDF file without the bar of a browser's viewer. */
const withoutBar = (uri?: string) => (uri?.endsWith('.pdf') ? `${uri}#toolbar=0` : uri);

/** The web view as a frame. The simulated hosts share the module's origin, so their pages can be reached. */
function FrameView({
  ref,
  source,
  style,
  startInLoadingState,
  renderLoading,
  ...on
}: WebViewProps) {
  const frame = useRef<Frame>(null);
  const visited = useRef<string[]>([]);
  const latest = useRef(on);
  const [loading, setLoading] = useState(!!startInLoadingState);
  useEffect(() => {
    latest.current = on;
  });

  useImperativeHandle(ref, () => ({
    goBack() {
      visited.current.pop();
      frame.current!.contentWindow!.location.replace(visited.current.at(-1) ?? 'about:blank');
    },
    reload: () => frame.current!.contentWindow!.location.reload(),
  }));

  function begin(page: PageWindow) {
    page.eval(latest.current.injectedJavaScriptBeforeContentLoaded ?? '');
    page.ReactNativeWebView = {
      postMessage: (text) => latest.current.onMessage?.({ nativeEvent: { data: String(text) } }),
    };
    page.document.addEventListener('click', (event) => {
      const url = (event.target as Element).closest?.('a')?.href;
      if (url && latest.current.onShouldStartLoadWithRequest?.({ url }) === false) {
        event.preventDefault();
      }
    });
    // The back key is the phone's, whatever the user has touched last.
    page.addEventListener('keyup', ({ key }) => {
      if (key === 'Escape')
        document.dispatchEvent(new KeyboardEvent('keyup', { key, bubbles: true }));
    });
  }

  function finish() {
    const { url, title } = shownIn(frame.current!);
    if (visited.current.at(-1) !== url) visited.current.push(url);
    setLoading(false);
    latest.current.onLoadProgress?.({ nativeEvent: { url, progress: 1 } });
    runLateScript(frame.current!, latest.current.injectedJavaScript);
    const canGoBack = visited.current.length > 1;
    latest.current.onNavigationStateChange?.({ url, title, canGoBack, loading: false });
  }

  return (
    <View style={[{ flex: 1, overflow: 'hidden' }, style]}>
      <iframe
        title="网页"
        ref={(element: Frame | null) => {
          frame.current = element;
          if (element) element.onPageStart = begin;
        }}
        src={withoutBar(source?.uri)}
        onLoad={finish}
        style={{ flex: 1, border: 0 }}
      />
      {loading && renderLoading?.()}
    </View>
  );
}

/** In tests a view with all properties, whose events a test raises; the commands are recorded. */
function RecordedView({ ref, ...props }: WebViewProps) {
  const command = (operation: string) => () => {
    phone.calls.push({ operation: `webview.${operation}`, args: [] });
  };
  useImperativeHandle(ref, () => ({ goBack: command('goBack'), reload: command('reload') }));
  return <View testID="web-view" {...(props as object)} />;
}

export const WebView = typeof document === 'undefined' ? RecordedView : FrameView;
export default WebView;
