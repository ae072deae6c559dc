export { PlaceholderScreen as InviteDetail } from '../../kit/PlaceholderScreen';
