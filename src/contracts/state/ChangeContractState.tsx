export { PlaceholderScreen as ChangeContractState } from '../../kit/PlaceholderScreen';
