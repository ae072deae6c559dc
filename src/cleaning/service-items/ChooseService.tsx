export { PlaceholderScreen as ChooseService } from '../../kit/PlaceholderScreen';
