/*
 * Ties each article route to the component that draws it. The components are handed over inside
 * functions, so each is looked up only when its function is called.
 */
import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { ArticleDetail, ArticleDetailPreview } from './ArticleDetail';
import { ArticleDetailHTML } from './ArticleDetailHTML';
import { ArticleEdit } from './ArticleEdit';
import { ArticleHome } from './ArticleHome';
import { ArticleSearch } from './ArticleSearch';
import { TRouterNameEnum_Article as Route } from './routes';

/**
 * ArticleSearch gets neither a title nor the list with id, as its route takes no parameters.
 */
export const RouterStackScreen_Article: RouterStackScreenItem[] = [
  screen(Route.article, () => ArticleHome, '热文推广', ['id']),
  screen(Route.ArticleSearch, () => ArticleSearch),
  screen(Route.ArticleDetail, () => ArticleDetail, '文章详情', ['id']),
  screen(Route.ArticleDetailHTML, () => ArticleDetailHTML, '文章详情', ['id']),
  screen(Route.ArticleDetailPreview, () => ArticleDetailPreview, '文章详情', ['id']),
  screen(Route.ArticleEdit, () => ArticleEdit, '自写推文', ['id']),
];
