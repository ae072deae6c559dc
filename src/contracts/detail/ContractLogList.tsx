export { PlaceholderScreen as ContractLogList } from '../../kit/PlaceholderScreen';
