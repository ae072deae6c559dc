export { PlaceholderScreen as VideoInterviewRecordInfo } from '../../kit/PlaceholderScreen';
