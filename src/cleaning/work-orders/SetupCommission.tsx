export { PlaceholderScreen as SetupCommission } from '../../kit/PlaceholderScreen';
