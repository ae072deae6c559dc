export { PlaceholderScreen as WantedCol } from '../../kit/PlaceholderScreen';
