export { PlaceholderScreen as ClueDetails } from '../../kit/PlaceholderScreen';
