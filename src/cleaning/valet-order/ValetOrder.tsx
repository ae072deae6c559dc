export { PlaceholderScreen as ValetOrder } from '../../kit/PlaceholderScreen';
