export { PlaceholderScreen as ContractSignature } from '../../kit/PlaceholderScreen';
