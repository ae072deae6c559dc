/*
 * Shows an article with the shop's own tail and lets it be shared. On Android the phone draws the
 * article and its tail from loaded data; elsewhere a hosted page is shown. The article and its
 * settings are loaded first, and `useTail` then uses the category and worker mode found in them to
 * fetch what stands below the text. Changes go through `useArticleActions`, which is also given a
 * way to reload the hosted page.
 */
import { useLayoutEffect, useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { useLeaveIf } from '../../kit/leaving/useLeaveIf';
import { useLoad } from '../../kit/loading/useLoad';
import { useTimeOnScreen } from '../../kit/time/useTimeOnScreen';
import { resized, SIZE_240 } from '../../look/pictures';
import { viewStyle } from '../../look/viewStyle';
import { getAuntCallName } from '../../services/login/auntCallName';
import { SharePlatform } from '../../services/enums';
import { isSame } from '../../services/values/isSame';
import { umeng } from '../../services/nativeAPI/umeng';
import type { Navigation } from '../../services/navigation/navigation';
import { appTool } from '../../services/publicTool/appTool';
import { sortBy } from '../../services/request/page';
import type { Id } from '../../services/request/sent';
import { queryMe } from '../../services/staff';
import type { WebPageHandle } from '../../shared/web-page/WebPage';
import {
  queryArticle,
  queryArticles,
  queryChosenWorkers,
  queryOwnWorkers,
  queryShopConfig,
} from './api';
import { ArticleHostedPageView } from './ArticleHostedPageView';
import { ArticleNativeView } from './ArticleNativeView';
import { articlePageOfApp } from './articlePage';
import { ARTICLEAUNTCONFIG_CUSTOM, ARTICLEAUNTCONFIG_MY_ADD } from './records';
import { sharingOptions, workerModes } from './tailOptions';
import { TailRow } from './TailRow';
import { useArticleActions } from './useArticleActions';

interface ArticleDetailViewProps {
  navigation: Navigation;
  params: {
    id: Id;
    title?: string;
    titleType?: string;
    callBack?: (deleted: boolean, unused: boolean) => void;
  };
  preview: boolean;
}

/**
 * How many related articles are shown at most.
 */
const RELATED = 2;

/** What stands below the text, where the phone draws it. */
function useTail(
  id: Id,
  cate: Id | null | undefined,
  mode: number | undefined,
  chosen: string,
  isDrawn: boolean,
) {
  // "[]" is how an empty list is written, so the custom mode with nobody chosen asks for no
  // workers. An undefined mode, before the settings arrive, does the same.
  const hasWorkers =
    mode === ARTICLEAUNTCONFIG_MY_ADD || (mode === ARTICLEAUNTCONFIG_CUSTOM && chosen !== '[]');
  // `false` in place of the keys holds the load back where the tail is not drawn or the category
  // is undefined, as before the article arrives. A null category passes, and asks without one.
  const related = useLoad(
    async () => {
      // One more than needed, because the article itself may be among the newest of its category.
      // With id 5 and the answer 7, 5, 9, the filter leaves 7 and 9; if 5 is not in the answer,
      // the cut to two drops the third.
      const page = await queryArticles({
        pageNum: 0,
        pageSize: RELATED + 1,
        cate: cate ?? undefined,
        sortInfos: sortBy('updateTime'),
      });
      const others = (page?.dataList ?? []).filter((article) => !isSame(article.id, id));
      return others.slice(0, RELATED);
    },
    isDrawn && cate !== undefined ? [id, cate] : false,
    { quiet: true },
  );
  // The chosen list travels as text because equal lists give equal text on each draw, whereas a
  // new array would differ from the last one. It is parsed back only for the request.
  const workers = useLoad(
    () =>
      mode === ARTICLEAUNTCONFIG_MY_ADD
        ? queryOwnWorkers()
        : queryChosenWorkers(JSON.parse(chosen)),
    isDrawn && hasWorkers ? [mode, chosen] : false,
    { quiet: true },
  );
  // Callers get lists in any case, empty while a load is held back, running or without a result.
  return { related: related.value ?? [], workers: workers.value ?? [] };
}

/** An article with the shop's own end, to be shared. */
export function ArticleDetailView({ navigation, params, preview }: ArticleDetailViewProps) {
  const { id, title, titleType, callBack } = params;
  const page = useRef<WebPageHandle>(null);
  const article = useLoad(queryArticle, [id], { loading: '', failed: '查询文章详情失败' });
  const config = useLoad(queryShopConfig, [id], { quiet: true });
  const shop = useLoad(appTool.getShopInfo, [], { quiet: true });
  const author = useLoad(queryMe, [], { quiet: true });
  const detail = article.value;
  // A failed load closes the screen only if no article is held from before.
  useLeaveIf(navigation, article.state === 'failed' && !detail);
  // Whole seconds are reported: 12.9 becomes 12.
  useTimeOnScreen('articleDetailView', (seconds) => ({
    duration: Math.floor(seconds),
    type: titleType,
  }));
  // In a preview the title from the route is ignored, and the fallback shows until the article has
  // loaded.
  const shownTitle = (preview ? detail?.title : title) || '文章详情';
  useLayoutEffect(() => navigation.setOptions({ title: shownTitle }), [navigation, shownTitle]);

  /** Android draws the article itself, iOS shows its page. */
  const isDrawnHere = Platform.OS === 'android';
  // Stays undefined until the settings are there. Starting at 0 would show a mode in the row that
  // nobody has confirmed; a null flag in loaded settings does count as 0.
  const mode = config.value ? Number(config.value.showAuntMode ?? 0) : undefined;
  const { related, workers } = useTail(
    id,
    detail?.cate,
    mode,
    JSON.stringify(config.value?.showAuntList ?? []),
    isDrawnHere,
  );
  // On Android no hosted page is mounted, so the ref is empty and this does nothing.
  const reloadPage = () => page.current?.reload();
  // Saving a setting reloads the hosted page as well, since the tail it changes is part of that
  // page and not drawn by this view.
  const { isOwn, save, chooseMode, share } = useArticleActions({
    navigation,
    id,
    article,
    config,
    callBack,
    isPreview: preview,
    collectedColor: viewStyle.font.color.main,
    onEdited: reloadPage,
    onSaved: reloadPage,
  });

  const callName = getAuntCallName();
  // The cover is resized before it is shared, and stays empty if the article has none. The event
  // follows without waiting for the outcome, so it counts taps, not finished shares; "1" is a
  // chat, "2" is moments.
  function shareTo(platform: SharePlatform, type: string) {
    const cover = detail?.coverImg && resized(detail.coverImg, SIZE_240);
    share(platform, articlePageOfApp, cover);
    umeng.onEventWithMap('articleShareClick', { type });
  }

  // A preview drops both setting rows but keeps the share buttons, which depend only on state 1.
  // The sharing choice is further limited to own articles.
  return (
    <View style={viewStyle.style.page}>
      {isDrawnHere ? (
        <ArticleNativeView
          navigation={navigation}
          preview={preview}
          detail={detail}
          shopInfo={shop.value}
          userInfo={author.value}
          articleConfig={config.value}
          relativeArticle={related}
          recommendAunt={workers}
        />
      ) : (
        <View style={styles.body}>
          <ArticleHostedPageView ref={page} detail={detail} navigation={navigation} />
        </View>
      )}
      <View style={styles.foot}>
        {!preview && (
          <>
            <TailRow
              label={`文章尾部显示${callName}`}
              options={workerModes(callName)}
              value={mode}
              onChange={chooseMode}
            />
            {isOwn && (
              <TailRow
                label="是否共享此文章"
                options={sharingOptions}
                value={Number(detail?.isPublic ?? 0)}
                onChange={(isPublic) => save({ isPublic })}
              />
            )}
          </>
        )}
        {isSame(detail?.state, 1) && (
          <View style={styles.shares}>
            <Button
              size="foot"
              title="分享微信"
              style={styles.share}
              onPress={() => shareTo(SharePlatform.WEIXIN, '1')}
            />
            <Button
              size="foot"
              title="分享朋友圈"
              style={styles.share}
              onPress={() => shareTo(SharePlatform.WEIXIN_CIRCLE, '2')}
            />
          </View>
        )}
      </View>
    </View>
  );
}

const { space, background, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  body: { flex: 1 },
  foot: { paddingBottom: bottomSafeHeight, backgroundColor: background.white },
  shares: { flexDirection: 'row', columnGap: space.edge, padding: space.edge },
  share: { flex: 1 },
});
