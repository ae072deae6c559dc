export { PlaceholderScreen as CleanOrderDetail } from '../../kit/PlaceholderScreen';
