export { PlaceholderScreen as MangerLabel } from '../../kit/PlaceholderScreen';
