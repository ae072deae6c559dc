export { PlaceholderScreen as PaperContactView } from '../../kit/PlaceholderScreen';
