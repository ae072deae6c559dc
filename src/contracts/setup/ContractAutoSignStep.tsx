export { PlaceholderScreen as ContractAutoSignStep } from '../../kit/PlaceholderScreen';
