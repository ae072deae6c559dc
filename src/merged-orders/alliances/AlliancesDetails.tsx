export { PlaceholderScreen as AlliancesDetails } from '../../kit/PlaceholderScreen';
