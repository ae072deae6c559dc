export { PlaceholderScreen as ContractSizeBalance } from '../../kit/PlaceholderScreen';
