export { PlaceholderScreen as ChooseClue } from '../../kit/PlaceholderScreen';
