export { PlaceholderScreen as ElectronicContactTplPreview } from '../../kit/PlaceholderScreen';
