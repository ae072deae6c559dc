export { PlaceholderScreen as WorkOrderReminder } from '../../kit/PlaceholderScreen';
