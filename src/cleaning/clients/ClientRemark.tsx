export { PlaceholderScreen as ClientRemark } from '../../kit/PlaceholderScreen';
