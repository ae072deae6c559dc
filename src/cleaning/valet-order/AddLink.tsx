export { PlaceholderScreen as AddLink } from '../../kit/PlaceholderScreen';
