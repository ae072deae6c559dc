export { PlaceholderScreen as AddComplaint } from '../../kit/PlaceholderScreen';
