export { PlaceholderScreen as ChooseIcon } from '../../kit/PlaceholderScreen';
