export { PlaceholderScreen as HeDanDetails } from '../../kit/PlaceholderScreen';
