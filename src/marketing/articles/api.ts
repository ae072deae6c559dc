import { me, myCompany } from '../../services/login/session';
import { given } from '../../services/request/envelope';
import { sortBy, type Page, type SortInfo } from '../../services/request/page';
import { ask, change, set } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import { queryAunts } from '../../shared/worker/api';
import type { ArticleCategory, ArticleRecord, ArticleShopConfig } from './records';

export const queryCategories = async () =>
  (await ask<Page<ArticleCategory>>('/b/article/queryCateList', {}))?.dataList ?? [];

export const queryFeatured = () =>
  ask<ArticleRecord | null>('/b/article/querySimpleArticle', { cate: 1 });

export interface ArticleQuery {
  pageNum: number;
  pageSize: number;
  cate?: Id;
  titleLike?: string;
  sortInfos?: SortInfo[];
}

/** Articles that all companies may use. */
export const queryArticles = (query: ArticleQuery) =>
  ask<Page<ArticleRecord>>('/b/article/queryPublicPage', query);

export const queryCollected = (query: ArticleQuery) =>
  ask<Page<ArticleRecord>>('/b/article/queryCollectionPageList', {
    ...query,
    companyId: myCompany(),
  });

export const queryOwnArticles = (query: ArticleQuery) =>
  ask<Page<ArticleRecord>>('/b/article/querySelfPage', query);

const about = (articleId: Id) => ({ articleId, companyId: myCompany() });

export const queryArticle = async (id: Id) =>
  given(await ask<ArticleRecord | null>('/b/article/queryDetail', about(id)));

/** The same, as the user has it who is signed in. */
export const queryArticleWithLogin = async (id: Id) =>
  given(await ask<ArticleRecord | null>('/b/article/queryDetailWithLogin', about(id)));

export const queryShopConfig = async (id: Id) =>
  (await ask<ArticleShopConfig | null>('/b/article/queryShopGlobal', about(id))) ?? {};

/** What the user sets at once for the end of an article. */
export interface ArticleSetting {
  showAuntMode?: number;
  /** Workers chosen by hand. */
  auntIdList?: Id[];
  isPublic?: number;
  showRecommendFlag?: number;
}

export const saveSetting = (id: Id, setting: ArticleSetting) =>
  set('/b/article/editShopGlobal', {
    id,
    ...(!setting.auntIdList && { companyId: myCompany() }),
    ...setting,
  });

export const collect = (id: Id) => change('/b/article/addCollection', { id });
export const dropCollected = (collectionId?: Id | null) =>
  set('/b/article/deleteCollection', { id: collectionId });

export const deleteArticle = (id: Id) => set('/b/article/delArticle', about(id));

/** Counts a share. */
export const countShare = (articleId: Id) => change('/b/article/shareArticle', { articleId });

const workers = async (query: object) =>
  (
    await queryAunts({
      pageNum: 0,
      companyId: myCompany(),
      sortInfos: sortBy('addTime'),
      ...query,
    })
  )?.dataList ?? [];

/** The two workers whom the user entered last. */
export function queryOwnWorkers() {
  const user = me().id;
  return workers({ addUserCode: user, addUserId: user, pageSize: 2 });
}

export const queryChosenWorkers = (idList: Id[]) => workers({ idList });

/** All the workers whom the article names, to choose anew from them. */
export async function queryWorkersOf(article: Id) {
  const { showAuntList: idList } = await queryShopConfig(article);
  return idList?.length ? workers({ idList, pageSize: idList.length }) : [];
}

export interface ArticleDraft {
  id?: Id;
  cate?: Id;
  title: string;
  coverImg?: string | null;
  content: string;
}

/** Gives the article's id, if the back end tells that of a new one. */
export const saveArticle = async (draft: ArticleDraft): Promise<Id | undefined> =>
  (
    await (draft.id === undefined
      ? change<Sent<{ id: Id }> | null>('/b/article/addArticle', draft)
      : set<Sent<{ id: Id }> | null>('/b/article/updateArticle', draft))
  )?.id ?? draft.id;
