export { PlaceholderScreen as AlliancesInfos } from '../../kit/PlaceholderScreen';
