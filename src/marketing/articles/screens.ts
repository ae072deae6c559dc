import { HIDDEN_HEADER, type RouterStackScreenItem } from '../../services/routeGroup';
import { ArticleDetail, ArticleDetailPreview } from './ArticleDetail';
import { ArticleDetailHTML } from './ArticleDetailHTML';
import { ArticleEdit } from './ArticleEdit';
import { ArticleHome } from './ArticleHome';
import { ArticleSearch } from './ArticleSearch';
import { TRouterNameEnum_Article as Route } from './routes';

export const RouterStackScreen_Article: RouterStackScreenItem[] = [
  {
    name: Route.article,
    get component() {
      return ArticleHome;
    },
    options: { title: '热文推广' },
  },
  {
    name: Route.ArticleSearch,
    get component() {
      return ArticleSearch;
    },
    options: HIDDEN_HEADER,
  },
  {
    name: Route.ArticleDetail,
    get component() {
      return ArticleDetail;
    },
    options: { title: '文章详情' },
  },
  {
    name: Route.ArticleDetailHTML,
    get component() {
      return ArticleDetailHTML;
    },
    options: { title: '文章详情' },
  },
  {
    name: Route.ArticleDetailPreview,
    get component() {
      return ArticleDetailPreview;
    },
    options: { title: '文章详情' },
  },
  {
    name: Route.ArticleEdit,
    get component() {
      return ArticleEdit;
    },
    options: { title: '自写推文' },
  },
];
