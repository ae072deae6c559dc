export { PlaceholderScreen as AuntDayPhotoEditPoster } from '../../kit/PlaceholderScreen';
