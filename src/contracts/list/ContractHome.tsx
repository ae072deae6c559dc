export { PlaceholderScreen as ContractHome } from '../../kit/PlaceholderScreen';
