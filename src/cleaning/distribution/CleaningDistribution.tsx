export { PlaceholderScreen as CleaningDistribution } from '../../kit/PlaceholderScreen';
