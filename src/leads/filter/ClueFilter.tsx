export { PlaceholderScreen as ClueFilter } from '../../kit/PlaceholderScreen';
