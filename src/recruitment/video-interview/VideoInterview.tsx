export { PlaceholderScreen as VideoInterview } from '../../kit/PlaceholderScreen';
