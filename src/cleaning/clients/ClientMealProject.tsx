export { PlaceholderScreen as ClientMealProject } from '../../kit/PlaceholderScreen';
