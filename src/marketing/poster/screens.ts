import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import type { RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_Poster as Route } from './routes';

export const RouterStackScreen_Poster: RouterStackScreenItem[] = [
  {
    name: Route.DayPhoto,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '宣传海报' },
  },
  {
    name: Route.DayPhotoCreateImage,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '分享海报' },
  },
  {
    name: Route.DayPhotoEditPoster,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '编辑海报' },
  },
];
