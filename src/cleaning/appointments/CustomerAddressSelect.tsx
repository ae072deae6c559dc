export { PlaceholderScreen as CustomerAddressSelect } from '../../kit/PlaceholderScreen';
