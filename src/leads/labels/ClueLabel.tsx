export { PlaceholderScreen as ClueLabel } from '../../kit/PlaceholderScreen';
