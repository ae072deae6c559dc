export { PlaceholderScreen as ResumeSummary } from '../../kit/PlaceholderScreen';
