export { PlaceholderScreen as ClueRecord } from '../../kit/PlaceholderScreen';
