import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoginScript } from '../../shared/web-page/loginScript';
import { PageSpinner, WebPage, type WebPageHandle } from '../../shared/web-page/WebPage';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import { useWayBack } from '../../kit/leaving/useWayBack';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import type { SharePlatform } from '../../services/enums';
import { share as hostShare } from '../../services/nativeAPI/share';
import { goBack, type ScreenProps } from '../../services/navigation/navigation';

interface ShareMessage {
  platform: SharePlatform;
  title?: string;
  content?: string;
  image?: string;
  url?: string;
}

const shareButton = { glyph: glyphs.headerShare, label: '分享' };

/** Has the page answer with what it wants to be shared. */
const ASK_TO_SHARE = `window.postMessage(${JSON.stringify('{"type":"share"}')}, '*'); true;`;

/** The page writes its answer as JSON twice. What is none asks for nothing. */
function shareMessageOf(data: string): ShareMessage | undefined {
  try {
    const message = JSON.parse(JSON.parse(data));
    return message && typeof message === 'object' && message.platform ? message : undefined;
  } catch {
    return undefined;
  }
}

/** The hosted help centre. */
export function HelpCenter({ navigation }: ScreenProps<'helpCenter'>) {
  const address = globalValueConfig.h5Route.helpCenter;
  const web = useRef<WebPageHandle>(null);
  const [page, setPage] = useState({ url: address, canGoBack: false });
  const script = useLoginScript(address);

  useWayBack(navigation, () => {
    // The lists are where every visit begins: from there the way back leads out.
    if (page.url.includes('/list/') || !page.canGoBack) {
      goBack(navigation);
      return;
    }
    setPage({ ...page, canGoBack: false });
    web.current?.goBack();
  });
  useHeaderButton(navigation, shareButton, viewStyle.font.color.c333, () =>
    web.current?.run(ASK_TO_SHARE),
  );

  function share(data: string) {
    const message = shareMessageOf(data);
    if (!message) return;
    const { platform, title, content, image, url } = message;
    // The facade tells how it ended.
    hostShare.shareWebpage(platform, title, content, image, url).catch(() => {});
  }

  return (
    <View style={styles.page}>
      {script === undefined ? (
        <PageSpinner />
      ) : (
        <WebPage
          ref={web}
          address={address}
          script={script}
          onNavigation={({ url, canGoBack }) => setPage({ url, canGoBack })}
          onMessage={share}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.white },
});
