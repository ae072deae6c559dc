export { PlaceholderScreen as SelectSalesOwner } from '../../kit/PlaceholderScreen';
