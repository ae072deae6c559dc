export { PlaceholderScreen as CreatingAlliances } from '../../kit/PlaceholderScreen';
