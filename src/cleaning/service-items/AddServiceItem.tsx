export { PlaceholderScreen as AddServiceItem } from '../../kit/PlaceholderScreen';
