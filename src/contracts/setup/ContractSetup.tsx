export { PlaceholderScreen as ContractSetup } from '../../kit/PlaceholderScreen';
