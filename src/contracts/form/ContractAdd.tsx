export { PlaceholderScreen as ContractAdd } from '../../kit/PlaceholderScreen';
