export { PlaceholderScreen as ClueManage } from '../../kit/PlaceholderScreen';
