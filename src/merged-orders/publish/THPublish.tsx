export { PlaceholderScreen as THPublish } from '../../kit/PlaceholderScreen';
