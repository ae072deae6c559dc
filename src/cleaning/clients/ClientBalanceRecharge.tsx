export { PlaceholderScreen as ClientBalanceRecharge } from '../../kit/PlaceholderScreen';
