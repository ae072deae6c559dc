export { PlaceholderScreen as ResumeDetails } from '../../kit/PlaceholderScreen';
