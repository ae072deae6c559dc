/*
 * Shows an article in its hosted page, with settings for the article's tail and buttons for
 * sharing below. Two loads feed the screen: the article itself and the shop's settings for it.
 * Both go to `useArticleActions`, which returns the functions that the rows and buttons call. The
 * foot waits for the article, whereas the settings may still be on their way when it appears.
 */
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { useLeaveIf } from '../../kit/leaving/useLeaveIf';
import { useLoad } from '../../kit/loading/useLoad';
import { viewStyle } from '../../look/viewStyle';
import { SharePlatform } from '../../services/enums';
import { isSame } from '../../services/values/isSame';
import type { ScreenProps } from '../../services/navigation/navigation';
import type { WebPageHandle } from '../../shared/web-page/WebPage';
import { queryArticleWithLogin, queryShopConfig } from './api';
import { ArticleHostedPageView } from './ArticleHostedPageView';
import { articlePage } from './articlePage';
import { relatedOptions, sharingOptions, workerModes } from './tailOptions';
import { TailRow } from './TailRow';
import { useArticleActions } from './useArticleActions';

/** An article that was found by a search, as its readers see it. */
export function ArticleDetailHTML({ navigation, route }: ScreenProps<'ArticleDetailHTML'>) {
  const { id, title, callBack } = route.params;
  const page = useRef<WebPageHandle>(null);
  const article = useLoad(queryArticleWithLogin, [id], { failed: '查询文章详情失败' });
  const config = useLoad(queryShopConfig, [id], { quiet: true });
  const detail = article.value;
  // Leaves only when there is nothing to show. A later load that fails while an article is still
  // held keeps the screen open.
  useLeaveIf(navigation, article.state === 'failed' && !detail);
  // `||` also replaces an empty title, not just a missing one. The layout effect sets the header
  // before the screen is painted.
  useLayoutEffect(() => navigation.setOptions({ title: title || '文章详情' }), [navigation, title]);

  const { isOwn, save, chooseMode, share } = useArticleActions({
    navigation,
    id,
    article,
    config,
    callBack,
    collectedColor: viewStyle.colours.alarm,
    // The hosted page has to be told to load again after an edit. `?.` covers the time when no
    // page is mounted.
    onEdited: () => page.current?.reload(),
  });

  // The cover goes out at its stored address here, and is undefined as long as no article is
  // loaded.
  const shareTo = (platform: SharePlatform) => share(platform, articlePage, detail?.coverImg);

  // An own article offers the choice to share it with others; a foreign one offers related
  // articles in that place. Rows fed by the settings get undefined until these have loaded, so
  // "not known yet" differs from 0, which stands in for a flag that is null or absent. The share
  // buttons need an article in state 1.
  return (
    <View style={viewStyle.style.page}>
      <View style={styles.body}>
        <ArticleHostedPageView ref={page} detail={detail} navigation={navigation} />
      </View>
      {detail && (
        <View style={styles.foot}>
          <TailRow
            label="文章尾部显示家政员"
            options={workerModes('家政员')}
            value={config.value && Number(config.value.showAuntMode ?? 0)}
            onChange={chooseMode}
          />
          {isOwn ? (
            <TailRow
              label="是否共享此文章"
              options={sharingOptions}
              value={Number(detail.isPublic ?? 0)}
              onChange={(isPublic) => save({ isPublic })}
            />
          ) : (
            <TailRow
              label="文章尾部显示相关文章"
              options={relatedOptions}
              value={config.value && Number(config.value.showRecommendFlag ?? 0)}
              onChange={(showRecommendFlag) => save({ showRecommendFlag })}
            />
          )}
          {isSame(detail.state, 1) && (
            <View style={styles.shares}>
              <Button
                size="form"
                outlined
                title="分享微信"
                style={styles.wechat}
                onPress={() => shareTo(SharePlatform.WEIXIN)}
              />
              <Button
                size="form"
                title="分享朋友圈"
                style={styles.moments}
                onPress={() => shareTo(SharePlatform.WEIXIN_CIRCLE)}
              />
            </View>
          )}
        </View>
      )}
    </View>
  );
}

const { space, background, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  body: { flex: 1 },
  foot: { paddingBottom: bottomSafeHeight, backgroundColor: background.white },
  shares: { flexDirection: 'row', columnGap: 10, padding: space.edge },
  wechat: { flex: 4 },
  moments: { flex: 6 },
});
