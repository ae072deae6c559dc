export { PlaceholderScreen as JointOrder } from '../../kit/PlaceholderScreen';
