import { NavigationContext } from '@react-navigation/native';
import { useContext, useImperativeHandle, useMemo, useRef, type Ref } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { ListEmptyView } from '../../kit/list/ListEmptyView';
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
  /** As high as its content, it lies in a screen that scrolls, and does so no more itself. */
  isPart?: boolean;
  /** Runs in each page before its content. Without one no script runs at all: a file needs none. */
  script?: string;
  /** Runs in each page once it has loaded. */
  lateScript?: string;
  /** Sent along instead of the module's own. */
  headers?: Record<string, string>;
  /** Asked before each load of an address; false keeps the address out of the web view. */
  mayLoad?: (address: string) => boolean;
  onNavigation?: (page: PageState) => void;
  /** Of a page that is still loading; Android only. */
  onProgress?: (address: string) => void;
  /** What one of the system's own pages says. Any other can only have a number dialled. */
  onMessage?: (message: string) => void;
  onLoaded?: () => void;
}

export function PageSpinner() {
  return (
    <View style={styles.spinner} pointerEvents="none">
      <ActivityIndicator size="large" color={viewStyle.color.mainColor} />
    </View>
  );
}

const ownHeaders = { Referer: settings.webOrigin };

const asPart = {
  scrollEnabled: false,
  bounces: false,
  overScrollMode: 'never',
  showsVerticalScrollIndicator: false,
  dataDetectorTypes: 'none',
  domStorageEnabled: false,
  hideKeyboardAccessoryView: true,
  keyboardDisplayRequiresUserAction: false,
} as const;

/** A page or a file of the web in the phone's web view. */
export function WebPage({
  ref,
  address = '',
  html,
  pageScript = '',
  isPart,
  script,
  lateScript,
  headers = ownHeaders,
  mayLoad,
  onNavigation,
  onProgress,
  onMessage,
  onLoaded,
}: WebPageProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
    run: (command) => view.current?.injectJavaScript(command),
  }));
  const source = useMemo(
    () =>
      html === undefined ? { uri: address, headers } : { html: guardedPage(html, pageScript) },
    [html, pageScript, address, headers],
  );
  const navigation = useContext(NavigationContext);

  function isLoaded({ url, isTopFrame }: { url: string; isTopFrame?: boolean }): boolean {
    if (html === undefined) return mayLoad?.(url) ?? true;
    return isTopFrame === false || !/^(?!about:)[a-z]+:/i.test(url);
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
    else if (isOwn) onMessage?.(data);
    else dialFromMessage(data);
  }
  return (
    <WebView
      ref={view}
      source={source}
      originWhitelist={['*']}
      javaScriptEnabled={(html ?? script ?? lateScript) !== undefined}
      domStorageEnabled
      mixedContentMode="always"
      {...(isPart && asPart)}
      injectedJavaScriptBeforeContentLoaded={script}
      injectedJavaScriptBeforeContentLoadedForMainFrameOnly
      injectedJavaScript={lateScript}
      onShouldStartLoadWithRequest={isLoaded}
      onNavigationStateChange={onNavigation}
      onLoadProgress={({ nativeEvent }) => onProgress?.(nativeEvent.url)}
      onMessage={({ nativeEvent }) => hear(nativeEvent)}
      onLoadEnd={onLoaded}
      startInLoadingState
      renderLoading={() => <PageSpinner />}
      renderError={() => (
        <View style={styles.failure}>
          <ListEmptyView
            emptyType="errorData"
            errDataTipText="网页打开失败，请检查网络后重试"
            errDataButtons={[
              {
                title: '重新加载',
                action: () => view.current?.reload(),
                bgColor: viewStyle.background.main,
              },
            ]}
          />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  spinner: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: 200,
  },
  failure: { ...StyleSheet.absoluteFill, backgroundColor: viewStyle.background.white },
});
