export { PlaceholderScreen as HisContract } from '../../kit/PlaceholderScreen';
