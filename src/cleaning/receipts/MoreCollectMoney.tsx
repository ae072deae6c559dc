export { PlaceholderScreen as MoreCollectMoney } from '../../kit/PlaceholderScreen';
