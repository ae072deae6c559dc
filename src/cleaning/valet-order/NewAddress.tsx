export { PlaceholderScreen as NewAddress } from '../../kit/PlaceholderScreen';
