export { PlaceholderScreen as IndependentDemand } from '../../kit/PlaceholderScreen';
