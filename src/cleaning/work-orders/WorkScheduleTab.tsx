export { PlaceholderScreen as WorkScheduleTab } from '../../kit/PlaceholderScreen';
