import type { RouterStackScreenItem } from '../../services/routeGroup';
import { DayPhoto } from './DayPhoto';
import { DayPhotoCreateImage } from './DayPhotoCreateImage';
import { DayPhotoEditPoster } from './DayPhotoEditPoster';
import { TRouterNameEnum_Poster as Route } from './routes';

export const RouterStackScreen_Poster: RouterStackScreenItem[] = [
  {
    name: Route.DayPhoto,
    get component() {
      return DayPhoto;
    },
    options: { title: '宣传海报' },
  },
  {
    name: Route.DayPhotoCreateImage,
    get component() {
      return DayPhotoCreateImage;
    },
    options: { title: '分享海报' },
  },
  {
    name: Route.DayPhotoEditPoster,
    get component() {
      return DayPhotoEditPoster;
    },
    options: { title: '编辑海报' },
  },
];
