export { PlaceholderScreen as ClueAdd } from '../../kit/PlaceholderScreen';
