export { PlaceholderScreen as InvitePosterDetail } from '../../kit/PlaceholderScreen';
