export { PlaceholderScreen as AppointmentRecord } from '../../kit/PlaceholderScreen';
