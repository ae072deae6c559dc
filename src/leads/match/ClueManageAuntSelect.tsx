export { PlaceholderScreen as ClueManageAuntSelect } from '../../kit/PlaceholderScreen';
