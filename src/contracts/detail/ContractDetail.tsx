export { PlaceholderScreen as ContractDetail } from '../../kit/PlaceholderScreen';
