export { PlaceholderScreen as SearchClue } from '../../kit/PlaceholderScreen';
