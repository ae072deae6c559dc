export { PlaceholderScreen as ChooseAddress } from '../../kit/PlaceholderScreen';
