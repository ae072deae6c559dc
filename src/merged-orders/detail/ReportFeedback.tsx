export { PlaceholderScreen as ReportFeedback } from '../../kit/PlaceholderScreen';
