export { PlaceholderScreen as CollectMoney } from '../../kit/PlaceholderScreen';
