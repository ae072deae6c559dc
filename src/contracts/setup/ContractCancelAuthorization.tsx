export { PlaceholderScreen as ContractCancelAuthorization } from '../../kit/PlaceholderScreen';
