export { PlaceholderScreen as AuntInviteSearch } from '../../kit/PlaceholderScreen';
