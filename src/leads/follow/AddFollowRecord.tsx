export { PlaceholderScreen as AddFollowRecord } from '../../kit/PlaceholderScreen';
