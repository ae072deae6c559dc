export { PlaceholderScreen as ChooseAuntBySimple } from '../../kit/PlaceholderScreen';
