export { PlaceholderScreen as SelectResume } from '../../kit/PlaceholderScreen';
