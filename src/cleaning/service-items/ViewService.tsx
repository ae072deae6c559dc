export { PlaceholderScreen as ViewService } from '../../kit/PlaceholderScreen';
