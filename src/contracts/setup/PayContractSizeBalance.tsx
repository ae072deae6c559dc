export { PlaceholderScreen as PayContractSizeBalance } from '../../kit/PlaceholderScreen';
