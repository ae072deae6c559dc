export { PlaceholderScreen as ContractRealNameCheck } from '../../kit/PlaceholderScreen';
