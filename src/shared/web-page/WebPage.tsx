import { NavigationContext } from '@react-navigation/native';
import { useContext, useImperativeHandle, useMemo, useRef, useState, type Ref } from 'react';
import { ActivityIndicator, Platform, StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { KeyboardRoom } from '../../kit/KeyboardRoom';
import { ListEmptyView } from '../../kit/list/ListEmptyView';
import { RetryText } from '../../kit/loading/Loaded';
import { viewStyle } from '../../look/viewStyle';
import { settings } from '../../config/settings';
import { WebViewActionEnum } from '../../services/enums';
import { pageTool } from '../../services/publicTool/pageTool';
import { guardedPage, tappedLink } from './guardedPage';
import { isOwnPage } from './ownPages';
import { dialFromMessage, isPhoneLink, openPhoneLink } from './phoneLinks';

export interface PageState {
  url: string;
  title: string;
  canGoBack: boolean;
}

export interface WebPageHandle {
  goBack: () => void;
  reload: () => void;
  /** Runs a script in the page as it is now. */
  run: (script: string) => void;
}

interface WebPageProps {
  ref?: Ref<WebPageHandle>;
  address?: string;
  /**
   * The page itself, in place of an address. It belongs to no host, sees nothing of the module's,
   * and stays where it is: a tapped link opens in a screen of its own.
   */
  html?: string;
  /** Runs in such a page after its text, of which no script does. */
  pageScript?: string;
  /**
   * It shows the text of others, and stays where it is, too: a tapped link opens in a screen of its
   * own. What it asks for without a touch is not heard.
   */
  stays?: boolean;
  /** Anybody's, such as an advertisement: for each touch it can open one app of the phone. */
  isForeign?: boolean;
  /** As high as its content, it lies in a screen that scrolls, and does so no more itself. */
  isPart?: boolean;
  /** It neither springs at its ends nor stores anything. */
  isStill?: boolean;
  /**
   * Runs in each page before its content, and on Android, where that may come too late or hit the
   * page before, once more after it. Without one no script runs at all: a file needs none.
   */
  script?: string;
  /** Runs in each page once it is read: on an iPhone its pictures are still to come. */
  lateScript?: string;
  /** Sent along instead of the module's own. */
  headers?: Record<string, string>;
  onNavigation?: (page: PageState) => void;
  /** Of a page that is still loading; Android only. */
  onProgress?: (address: string) => void;
  /** What one of the system's own pages says. Any other can only have a number dialled. */
  onMessage?: (message: string) => void;
  onLoaded?: () => void;
  /** The phone has ended the page, which comes again by itself. */
  onGone?: () => void;
}

export function PageSpinner({ isPart }: { isPart?: boolean }) {
  return (
    <View style={[styles.spinner, isPart && styles.atHead]} pointerEvents="none">
      <ActivityIndicator size="large" color={viewStyle.font.color.main} />
    </View>
  );
}

const ownHeaders = { Referer: settings.webOrigin };

const asStill = { bounces: false, overScrollMode: 'never', domStorageEnabled: false } as const;

const asPart = {
  ...asStill,
  scrollEnabled: false,
  showsVerticalScrollIndicator: false,
  hideKeyboardAccessoryView: true,
  keyboardDisplayRequiresUserAction: false,
} as const;

interface Request {
  url: string;
  isTopFrame?: boolean;
}

/** Milliseconds from a touch until the page asks for what was tapped. */
const TAP = 1000;

const fileOf = (address: string) => address.split(/[?#]/, 1)[0];

/** A page or a file of the web in the phone's web view. */
export function WebPage({
  ref,
  address = '',
  html,
  pageScript = '',
  stays,
  isForeign,
  isPart,
  isStill,
  script,
  lateScript,
  headers = ownHeaders,
  onNavigation,
  onProgress,
  onMessage,
  onLoaded,
  onGone,
}: WebPageProps) {
  const view = useRef<WebView>(null);
  const reload = () => view.current?.reload();
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    reload,
    run: (command) => view.current?.injectJavaScript(command),
  }));
  const source = useMemo(
    () =>
      html === undefined ? { uri: address, headers } : { html: guardedPage(html, pageScript) },
    [html, pageScript, address, headers],
  );
  const navigation = useContext(NavigationContext);
  const [visit, setVisit] = useState(0);
  /** The phone has ended the page for want of memory. An Android view can't be used any more then. */
  function loadAgain() {
    onGone?.();
    setVisit((last) => last + 1);
  }

  const touchedAt = useRef(0);
  /** A script can ask for the same at every moment. Phones take a link that it has clicked for a tapped one. */
  const isTapped = () => !stays || Date.now() - touchedAt.current < TAP;
  function openApp(link: string) {
    if (isForeign && !touchedAt.current) return;
    if (isForeign) touchedAt.current = 0;
    openPhoneLink(link);
  }

  function isLoaded({ url, isTopFrame }: Request): boolean {
    if (html !== undefined) return isTopFrame === false || !/^(?!about:)[a-z]+:/i.test(url);
    if (!stays) {
      if (!isPhoneLink(url)) return true;
      openApp(url);
      return false;
    }
    const isWithin = isTopFrame === false || fileOf(url) === fileOf(address);
    if (isWithin && !isPhoneLink(url)) return true;
    if (isTapped()) follow(url);
    return false;
  }
  function follow(link: string) {
    if (!navigation?.isFocused()) return;
    if (isPhoneLink(link)) openPhoneLink(link);
    else if (/^https?:/i.test(link)) {
      pageTool.navigate(navigation as never, 'Webview', {
        url: link,
        type: WebViewActionEnum.OUT_LINK,
        isForeign: true,
      });
    }
  }
  function hear({ url, data }: { url?: string; data: string }) {
    const isOwn = html === undefined ? isOwnPage(url) : !/^https?:/i.test(url ?? '');
    const link = html === undefined ? undefined : tappedLink(data);
    if (isOwn && link) follow(link);
    else if (!isTapped()) return;
    else if (isOwn) onMessage?.(data);
    else dialFromMessage(data, openApp);
  }
  const page = (
    <WebView
      key={visit}
      ref={view}
      source={source}
      originWhitelist={['*']}
      javaScriptEnabled={(html ?? script ?? lateScript) !== undefined}
      domStorageEnabled
      mixedContentMode="always"
      textZoom={100}
      // A page that films the user's face shows him the picture in place, and starts it by itself.
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction={stays || isForeign || html !== undefined}
      // Else an iPhone makes links of whatever looks like a phone number, as in a contract.
      dataDetectorTypes="none"
      {...(isStill && asStill)}
      {...(isPart && asPart)}
      injectedJavaScriptBeforeContentLoaded={script}
      injectedJavaScriptBeforeContentLoadedForMainFrameOnly
      injectedJavaScript={
        Platform.OS === 'android' ? [script, lateScript].filter(Boolean).join(';\n') : lateScript
      }
      onTouchStart={() => (touchedAt.current = Date.now())}
      onShouldStartLoadWithRequest={isLoaded}
      // A link to a new window. An iPhone opens it in place, Android in another app.
      onOpenWindow={
        Platform.OS === 'android'
          ? ({ nativeEvent: { targetUrl } }) =>
              view.current?.injectJavaScript(`location.href = ${JSON.stringify(targetUrl)}; true;`)
          : undefined
      }
      onContentProcessDidTerminate={loadAgain}
      onRenderProcessGone={loadAgain}
      onNavigationStateChange={onNavigation}
      onLoadProgress={({ nativeEvent }) => onProgress?.(nativeEvent.url)}
      onMessage={({ nativeEvent }) => hear(nativeEvent)}
      onLoad={onLoaded}
      startInLoadingState
      renderLoading={() => <PageSpinner isPart={isPart} />}
      renderError={() => (
        <View style={styles.failure}>
          {isPart ? (
            <RetryText retry={reload} />
          ) : (
            <ListEmptyView
              emptyType="errorData"
              errDataTipText="网页打开失败，请检查网络后重试"
              errDataButtons={[
                { title: '重新加载', action: reload, bgColor: viewStyle.font.color.main },
              ]}
            />
          )}
        </View>
      )}
    />
  );
  // An iPhone's web view gives way to the keyboard by itself.
  if (isPart || Platform.OS === 'ios') return page;
  return <KeyboardRoom style={styles.page}>{page}</KeyboardRoom>;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  spinner: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: 200,
  },
  // A part that is still to tell its height may be lower than that, or reach far below the screen.
  atHead: { height: 100, paddingBottom: 0 },
  failure: { ...StyleSheet.absoluteFill, backgroundColor: viewStyle.background.white },
});
