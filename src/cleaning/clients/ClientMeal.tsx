export { PlaceholderScreen as ClientMeal } from '../../kit/PlaceholderScreen';
