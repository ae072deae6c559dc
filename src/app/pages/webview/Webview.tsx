import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { AppState, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '../../../look/Icon';
import { listenToBackKey, useInstance } from '../../../look/layer/instances';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { glyphs, type Glyph } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { WebViewActionEnum } from '../../../services/enums';
import { goBack, whenShown, type ScreenProps } from '../../../services/navigation/navigation';
import { isEmpty } from '../../../services/values/checks';
import { useLoginScript } from '../../../shared/web-page/loginScript';
import { dialFromMessage, isPhoneLink, openPhoneLink } from '../../../shared/web-page/phoneLinks';
import {
  PageSpinner,
  WebPage,
  type PageState,
  type WebPageHandle,
} from '../../../shared/web-page/WebPage';

const { PREVIEW, WXPAY, ACTIVE, CONTRACT_EDIT, ONCE_PREVIEW, OUT_LINK } = WebViewActionEnum;
const PAY_PAGE_WAIT = 500;
const EDGE = 10;
const GLYPH_WIDTH = 36;
const BUTTONS_WIDTH = EDGE + 2 * GLYPH_WIDTH;

/** Pages that are left at once, whatever the user has opened from them. */
const isLeftAtOnce = (type?: string) =>
  type === PREVIEW || type === CONTRACT_EDIT || type === ONCE_PREVIEW;

interface GlyphButtonProps {
  label: string;
  iconCode: Glyph;
  size: number;
  onPress: () => void;
}

function GlyphButton({ label, iconCode, size, onPress }: GlyphButtonProps) {
  return (
    <TouchableOpacity
      style={styles.glyph}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={label}
    >
      <Icon iconCode={iconCode} style={{ fontSize: size, color: viewStyle.font.color.c333 }} />
    </TouchableOpacity>
  );
}

/** One web page: the system's hosted pages, payment pages and outside links. */
export function Webview({ navigation, route }: ScreenProps<'Webview'>) {
  const { url = '', title = '', type, isForeign, onMessageHandle } = route.params;
  const { width } = useWindowDimensions();
  const web = useRef<WebPageHandle>(null);
  const [page, setPage] = useState({ url, canGoBack: false });
  const [isReady, setReady] = useState(type !== WXPAY);
  const login = useLoginScript(url);
  const script = isForeign ? '' : login;
  const isWaiting = !isReady || script === undefined;
  const instance = useInstance();

  useEffect(() => {
    if (isReady) openPhoneLink(url);
  }, [isReady, url]);

  useEffect(() => {
    if (type !== WXPAY) return;
    const timer = setTimeout(() => setReady(true), PAY_PAGE_WAIT);
    // The user comes back from the WeChat app: whoever opened the page asks how the payment ended.
    // An iPhone is inactive and active again also when he has only looked at his notifications.
    let hasLeft = false;
    const listener = AppState.addEventListener('change', (state) => {
      if (state === 'background') hasLeft = true;
      else if (state === ACTIVE && hasLeft) {
        listener.remove();
        // A push that was tapped there may have opened its page above this one.
        whenShown(navigation, () => goBack(navigation));
      }
    });
    return () => {
      clearTimeout(timer);
      listener.remove();
    };
  }, [navigation, type]);

  useEffect(() => {
    if (isLeftAtOnce(type)) return;
    return listenToBackKey(instance, () => {
      if (!navigation.isFocused()) return false;
      const isAtStart = type === OUT_LINK && (page.url.includes('about:blank') || page.url === url);
      if (isAtStart) goBack(navigation);
      else if (page.canGoBack) web.current?.goBack();
      else return false;
      return true;
    });
  }, [navigation, instance, type, url, page]);

  useLayoutEffect(() => {
    navigation.setOptions({ title });
  }, [navigation, title]);

  useLayoutEffect(() => {
    function stepBack() {
      if (isLeftAtOnce(type) || !page.canGoBack) return goBack(navigation);
      setPage({ ...page, canGoBack: false });
      web.current?.goBack();
    }
    const hasBack = type !== OUT_LINK;
    const hasClose = type !== PREVIEW && type !== CONTRACT_EDIT;
    navigation.setOptions({
      // The header leaves room for one button.
      headerTitleContainerStyle: hasBack &&
        hasClose && { marginHorizontal: 0, maxWidth: width - 2 * BUTTONS_WIDTH },
      headerLeft: () => (
        <View style={styles.left}>
          {hasBack && (
            <GlyphButton label="返回" iconCode={glyphs.back} size={25} onPress={stepBack} />
          )}
          {hasClose && (
            <GlyphButton
              label="关闭"
              iconCode={glyphs.close}
              size={18}
              onPress={() => goBack(navigation)}
            />
          )}
        </View>
      ),
      headerRight:
        type === CONTRACT_EDIT
          ? () => (
              <TouchableOpacity
                style={styles.delete}
                accessibilityRole="button"
                onPress={() => onMessageHandle?.(navigation, JSON.stringify({ type: 99 }))}
              >
                <Text style={viewStyle.style.font_16_333333}>删除</Text>
              </TouchableOpacity>
            )
          : undefined,
    });
  }, [navigation, type, page, onMessageHandle, width]);

  function follow(shown: PageState) {
    setPage({ url: shown.url, canGoBack: shown.canGoBack });
    const isNamed = !!shown.title && !shown.title.includes('about:blank');
    if (type === OUT_LINK && isEmpty(title) && isNamed) {
      navigation.setOptions({ title: shown.title });
    }
  }

  return (
    <View style={styles.page}>
      {isWaiting && <PageSpinner />}
      {!isWaiting && !!url && !isPhoneLink(url) && (
        <WebPage
          // Another address is another visit: the way back must not lead into the last one.
          key={url}
          ref={web}
          address={url}
          script={script}
          isForeign={type === OUT_LINK}
          onNavigation={follow}
          onMessage={(message) =>
            onMessageHandle ? onMessageHandle(navigation, message) : dialFromMessage(message)
          }
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.white },
  left: { flexDirection: 'row', marginLeft: EDGE },
  glyph: { width: GLYPH_WIDTH, height: 44, justifyContent: 'center' },
  delete: { width: 64, height: 44, alignItems: 'center', justifyContent: 'center' },
});
