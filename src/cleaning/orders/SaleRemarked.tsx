export { PlaceholderScreen as SaleRemarked } from '../../kit/PlaceholderScreen';
