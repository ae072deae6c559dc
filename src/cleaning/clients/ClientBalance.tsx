export { PlaceholderScreen as ClientBalance } from '../../kit/PlaceholderScreen';
