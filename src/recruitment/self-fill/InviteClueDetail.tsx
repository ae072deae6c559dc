export { PlaceholderScreen as InviteClueDetail } from '../../kit/PlaceholderScreen';
