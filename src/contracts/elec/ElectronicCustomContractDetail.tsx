export { PlaceholderScreen as ElectronicCustomContractDetail } from '../../kit/PlaceholderScreen';
