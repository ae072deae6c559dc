import { componentTool } from '../../kit/menus/componentTool';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import { loadMissing, type Load } from '../../kit/loading/useLoad';
import { useSend } from '../../kit/sending/useSend';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { ShareRequestLocationEnum, type SharePlatform } from '../../services/enums';
import { isMarked } from '../../services/values/isSame';
import { knowSharer } from '../../services/sharing/knowSharer';
import { share as hostShare } from '../../services/nativeAPI/share';
import { leaveWhenShown, type Navigation } from '../../services/navigation/navigation';
import { appTool } from '../../services/publicTool/appTool';
import { pageTool } from '../../services/publicTool/pageTool';
import type { Id } from '../../services/request/sent';
import {
  collect,
  countShare,
  deleteArticle,
  dropCollected,
  queryArticleWithLogin,
  queryWorkersOf,
  saveSetting,
  type ArticleSetting,
} from './api';
import { workerOf } from '../microsite/modules';
import { ARTICLEAUNTCONFIG_CUSTOM, type ArticleRecord, type ArticleShopConfig } from './records';
import { editArticle } from './writeArticle';

interface ArticleActions {
  navigation: Navigation;
  id: Id;
  article: Load<ArticleRecord>;
  config: Load<ArticleShopConfig>;
  /** Of the mark on an article that the user has collected. */
  collectedColor: string;
  /** The article has no actions of its own here. */
  isPreview?: boolean;
  callBack?: (deleted: boolean, unused: boolean) => void;
  /** The text has changed. */
  onEdited: () => void;
  /** What stands at the end of the article has changed. */
  onSaved?: () => void;
}

/** What can be done with an open article, and its button in the header. */
export function useArticleActions({
  navigation,
  id,
  article,
  config,
  collectedColor,
  isPreview = false,
  callBack,
  onEdited,
  onSaved,
}: ArticleActions) {
  const detail = article.value;
  const isOwn = isMarked(detail?.isSelf);
  const isCollected = isMarked(detail?.isCollection);
  function showCollected(isCollection: boolean) {
    article.setValue({ ...detail, id, isCollection });
    article.load();
  }
  // Apart: after a lost answer to the one, the other is no second try.
  const { send: add } = useSend({
    send: () => collect(id),
    found: async () =>
      isMarked((await queryArticleWithLogin(id)).isCollection) ? true : undefined,
    failed: '收藏失败',
    stays: true,
    next: () => showCollected(true),
  });
  const { send: drop } = useSend({
    send: () => dropCollected(detail?.collectionId),
    failed: '取消收藏失败',
    stays: true,
    next: () => showCollected(false),
  });
  const { send: remove } = useSend({
    send: () => deleteArticle(id),
    loading: '删除中..',
    done: '删除成功',
    failed: '删除失败',
    next: () => leaveWhenShown(navigation),
    tell: () => callBack?.(true, false),
  });
  const { send: save } = useSend({
    send: (setting: ArticleSetting) => saveSetting(id, setting),
    loading: '保存中...',
    done: '保存成功',
    failed: (failure) => `保存失败:${failure.message}`,
    stays: true,
    next: (_, { isPublic, auntIdList, ...shown }) => {
      // What was saved stands, even when it can't be read again.
      if (isPublic !== undefined) article.setValue({ ...detail, id, isPublic });
      config.setValue({
        ...config.value,
        ...shown,
        ...(auntIdList && { showAuntList: auntIdList }),
      });
      onSaved?.();
    },
  });

  const { send: chooseWorkers } = useSend({
    send: () => queryWorkersOf(id),
    stays: true,
    next: (workers) =>
      pageTool.navigate(navigation, 'ChooseAunt', {
        multiple: true,
        passIdcard: true,
        checkOnlyField: 'auntId',
        selectedAuntDataList: workers.map(workerOf),
        callBack: (chosen) =>
          void save({
            auntIdList: chosen.map(({ auntId }) => auntId),
            showAuntMode: ARTICLEAUNTCONFIG_CUSTOM,
          }),
      }),
  });

  // Its page names the sharer.
  const { send: share } = useSend({
    send: async (_platform: SharePlatform, _pageOf: (id: Id) => string, _image?: string | null) => {
      await knowSharer();
      return appTool.getShopInfo();
    },
    failed: '读取店铺信息失败，请重试',
    stays: true,
    next: ({ name }, platform, pageOf, image) => {
      countShare(id).catch(() => {});
      hostShare
        .shareWebpage(
          platform,
          detail?.title,
          `${name ?? ''}分享了一篇文章给你，快点击进来看看吧`,
          image,
          pageOf(id),
        )
        // It tells itself how it ended.
        .catch(() => {});
      // Nobody waits for the credits.
      appTool.shareLaterAddIntegral(ShareRequestLocationEnum.ARTICLE).catch(() => {});
    },
  });

  const openMenu = () =>
    componentTool.showSelectMenu({
      offsetX: 0,
      offsetY: 30,
      menuItems: [
        {
          text: '编辑文章',
          onClick: () =>
            editArticle(navigation, id, () => {
              article.load();
              onEdited();
            }),
        },
        { text: '删除文章', onClick: () => void remove() },
      ],
    });
  const mark = isCollected ? glyphs.heart : glyphs.emptyHeart;
  useHeaderButton(
    navigation,
    isPreview ? undefined : isOwn ? '更多操作' : (collectButtons[mark] ?? undefined),
    isCollected && !isOwn ? collectedColor : viewStyle.font.color.c333,
    () => {
      if (isOwn) openMenu();
      // Until the entry of the collection is known it can't be taken out.
      else if (article.state === 'ready') void (isCollected ? drop : add)();
      else loadMissing(article);
    },
  );

  return {
    /** Written by the user, who may share it with other companies. */
    isOwn,
    save: (setting: ArticleSetting) => void save(setting),
    /** Which workers stand at the end. */
    chooseMode(showAuntMode: number) {
      if (showAuntMode === ARTICLEAUNTCONFIG_CUSTOM) void chooseWorkers();
      else void save({ showAuntMode });
    },
    /** Shares one of the article's pages. */
    share: (...shared: Parameters<typeof share>) => void share(...shared),
  };
}

// Each the same record at every drawing: the header is drawn anew for another one.
const collectButtons = {
  [glyphs.heart]: { glyph: glyphs.heart, label: '取消收藏' },
  [glyphs.emptyHeart]: { glyph: glyphs.emptyHeart, label: '收藏' },
};
