export { PlaceholderScreen as CleaningHome } from '../kit/PlaceholderScreen';
