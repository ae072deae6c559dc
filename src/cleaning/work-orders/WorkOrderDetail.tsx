export { PlaceholderScreen as WorkOrderDetail } from '../../kit/PlaceholderScreen';
