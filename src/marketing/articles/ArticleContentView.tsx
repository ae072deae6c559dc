import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { WebPage, type WebPageHandle } from '../../shared/web-page/WebPage';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import { isEmpty } from '../../services/values/checks';
import { measuring, plainPage, publicPage } from './contentPages';

interface ArticleContentViewProps {
  html: string;
  isPublic?: number | null;
  /** The text has its height: what follows may stand below it. */
  renderFinishCallback: () => void;
}

const ASK = 'javascript:RE.loadEditorHeight();';
const SMALLEST = 100;
const AROUND = 110;
const FIRST_ASK = 1000;

interface PageSize {
  width?: number;
  height?: number;
}

/** Pixels of most screens for one of the public page. */
const USUAL_SCALE = 1.1;

/** In the phone's points. The public page is laid out for a wide window, and drawn as wide as the screen. */
export function heightOf(
  { width, height = 0 }: PageSize,
  isPublic: boolean,
  screenWidth: number,
): number {
  const scale = width ? screenWidth / width : viewStyle.px2dp(USUAL_SCALE);
  return Math.max(SMALLEST, Math.ceil(isPublic ? height * scale : height));
}

/** The text of an article, as high as it is long. */
export function ArticleContentView({
  html,
  isPublic,
  renderFinishCallback,
}: ArticleContentViewProps) {
  const web = useRef<WebPageHandle>(null);
  const screen = useWindowDimensions();
  const [size, setSize] = useState<PageSize>();
  const isWide = isSame(isPublic, 1);
  const page = useMemo(() => (isWide ? publicPage : plainPage)(html), [isWide, html]);
  const height = size ? heightOf(size, isWide, screen.width) : screen.height - AROUND;

  useEffect(() => {
    if (isEmpty(html)) return undefined;
    const timer = setTimeout(() => web.current?.run(ASK), FIRST_ASK);
    return () => clearTimeout(timer);
  }, [html]);

  function take(message: string) {
    try {
      const { type, value } = JSON.parse(message);
      if (type !== 'editorSize') return;
      setSize(value ?? {});
      renderFinishCallback();
    } catch {
      // Not one of the page's own messages.
    }
  }
  return (
    <View style={[styles.box, { height }, !isWide && styles.inset]}>
      <WebPage
        ref={web}
        isPart
        html={page}
        pageScript={measuring(isWide)}
        script=""
        onMessage={take}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { backgroundColor: viewStyle.background.white },
  inset: { paddingHorizontal: 10 },
});
