export { PlaceholderScreen as InviteResume } from '../../kit/PlaceholderScreen';
