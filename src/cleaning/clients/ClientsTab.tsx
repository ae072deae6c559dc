export { PlaceholderScreen as ClientsTab } from '../../kit/PlaceholderScreen';
