export { PlaceholderScreen as AddClueRemind } from '../../kit/PlaceholderScreen';
