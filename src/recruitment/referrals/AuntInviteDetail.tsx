export { PlaceholderScreen as AuntInviteDetail } from '../../kit/PlaceholderScreen';
