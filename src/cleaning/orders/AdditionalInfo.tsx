export { PlaceholderScreen as AdditionalInfo } from '../../kit/PlaceholderScreen';
