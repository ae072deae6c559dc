import { useImperativeHandle, useMemo, useRef, type Ref } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { ListEmptyView } from '../../kit/list/ListEmptyView';
import { viewStyle } from '../../look/viewStyle';
import { settings } from '../../config/settings';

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
  /** The page itself, in place of an address. It belongs to no host, and sees nothing of the module's. */
  html?: string;
  /** As high as its content, it lies in a screen that scrolls, and does so no more itself. */
  isPart?: boolean;
  /** Runs in each page before its content. Without one no script runs at all: a file needs none. */
  script?: string;
  /** Runs in each page once it has loaded. */
  lateScript?: string;
  /** Sent along instead of the module's own. */
  headers?: Record<string, string>;
  /** Asked before each load; false keeps the address out of the web view. */
  mayLoad?: (address: string) => boolean;
  onNavigation?: (page: PageState) => void;
  /** Of a page that is still loading; Android only. */
  onProgress?: (address: string) => void;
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
    () => (html === undefined ? { uri: address, headers } : { html }),
    [html, address, headers],
  );
  return (
    <WebView
      ref={view}
      source={source}
      originWhitelist={['*']}
      javaScriptEnabled={(script ?? lateScript) !== undefined}
      domStorageEnabled
      mixedContentMode="always"
      {...(isPart && asPart)}
      injectedJavaScriptBeforeContentLoaded={script}
      injectedJavaScriptBeforeContentLoadedForMainFrameOnly
      injectedJavaScript={lateScript}
      onShouldStartLoadWithRequest={({ url }) => mayLoad?.(url) ?? true}
      onNavigationStateChange={onNavigation}
      onLoadProgress={({ nativeEvent }) => onProgress?.(nativeEvent.url)}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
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
