export { PlaceholderScreen as ClientCoupon } from '../../kit/PlaceholderScreen';
