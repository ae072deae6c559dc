import type { Id } from '../../services/request/sent';

export const TRouterNameEnum_Article = {
  article: 'article',
  ArticleSearch: 'ArticleSearch',
  ArticleDetail: 'ArticleDetail',
  ArticleDetailHTML: 'ArticleDetailHTML',
  ArticleDetailPreview: 'ArticleDetailPreview',
  ArticleEdit: 'ArticleEdit',
} as const;

interface ArticleDetailParams {
  id: Id;
  title?: string;
  /** Name of the article's category, for the statistics. */
  titleType?: string;
  /** Called with true and false after the article was deleted. */
  callBack?: (deleted: boolean, unused: boolean) => void;
}

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    /** With an `id` that article opens at once over the home. */
    article: { id?: Id } | undefined;
    ArticleSearch: undefined;
    ArticleDetail: ArticleDetailParams;
    ArticleDetailHTML: ArticleDetailParams;
    ArticleDetailPreview: { id: Id };
    /** Without an `id` a new article is written. */
    ArticleEdit: { id?: Id; callback?: (id: Id, cateName: string) => void } | undefined;
  }
}
