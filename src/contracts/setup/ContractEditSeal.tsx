export { PlaceholderScreen as ContractEditSeal } from '../../kit/PlaceholderScreen';
