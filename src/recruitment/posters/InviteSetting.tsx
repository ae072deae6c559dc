export { PlaceholderScreen as InviteSetting } from '../../kit/PlaceholderScreen';
