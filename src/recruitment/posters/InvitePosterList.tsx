export { PlaceholderScreen as InvitePosterList } from '../../kit/PlaceholderScreen';
