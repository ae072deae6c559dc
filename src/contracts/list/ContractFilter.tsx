export { PlaceholderScreen as ContractFilter } from '../../kit/PlaceholderScreen';
