export { PlaceholderScreen as THSelectCity } from '../../kit/PlaceholderScreen';
