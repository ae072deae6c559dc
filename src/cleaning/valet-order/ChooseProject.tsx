export { PlaceholderScreen as ChooseProject } from '../../kit/PlaceholderScreen';
