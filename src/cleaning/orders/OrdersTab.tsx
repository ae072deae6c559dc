export { PlaceholderScreen as OrdersTab } from '../../kit/PlaceholderScreen';
