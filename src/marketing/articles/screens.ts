import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import { HIDDEN_HEADER, type RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_Article as Route } from './routes';

export const RouterStackScreen_Article: RouterStackScreenItem[] = [
  {
    name: Route.article,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '热文推广' },
  },
  {
    name: Route.ArticleSearch,
    get component() {
      return PlaceholderScreen;
    },
    options: HIDDEN_HEADER,
  },
  {
    name: Route.ArticleDetail,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '文章详情' },
  },
  {
    name: Route.ArticleDetailHTML,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '文章详情' },
  },
  {
    name: Route.ArticleDetailPreview,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '文章详情' },
  },
  {
    name: Route.ArticleEdit,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '自写推文' },
  },
];
