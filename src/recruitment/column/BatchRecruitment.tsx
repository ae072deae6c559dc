export { PlaceholderScreen as BatchRecruitment } from '../../kit/PlaceholderScreen';
