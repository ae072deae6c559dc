import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { DayPhoto } from './DayPhoto';
import { DayPhotoCreateImage } from './DayPhotoCreateImage';
import { DayPhotoEditPoster } from './DayPhotoEditPoster';
import { TRouterNameEnum_Poster as Route } from './routes';

export const RouterStackScreen_Poster: RouterStackScreenItem[] = [
  screen(Route.DayPhoto, () => DayPhoto, '宣传海报'),
  screen(Route.DayPhotoCreateImage, () => DayPhotoCreateImage, '分享海报', ['selectPhoto.picUrl']),
  screen(Route.DayPhotoEditPoster, () => DayPhotoEditPoster, '编辑海报', ['photoUrlList']),
];
