export { PlaceholderScreen as WorkOrderTab } from '../../kit/PlaceholderScreen';
