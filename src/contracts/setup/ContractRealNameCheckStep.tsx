export { PlaceholderScreen as ContractRealNameCheckStep } from '../../kit/PlaceholderScreen';
