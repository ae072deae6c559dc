export { PlaceholderScreen as SignRealNameContact } from '../../kit/PlaceholderScreen';
