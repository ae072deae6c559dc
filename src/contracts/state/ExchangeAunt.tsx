export { PlaceholderScreen as ExchangeAunt } from '../../kit/PlaceholderScreen';
