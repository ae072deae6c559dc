export { PlaceholderScreen as AuntSelect } from '../../kit/PlaceholderScreen';
