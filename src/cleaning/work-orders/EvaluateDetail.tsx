export { PlaceholderScreen as EvaluateDetail } from '../../kit/PlaceholderScreen';
