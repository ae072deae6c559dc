export { PlaceholderScreen as ClientDetail } from '../../kit/PlaceholderScreen';
