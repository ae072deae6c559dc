export { PlaceholderScreen as ServiceReminder } from '../../kit/PlaceholderScreen';
