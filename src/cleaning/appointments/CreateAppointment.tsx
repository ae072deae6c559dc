export { PlaceholderScreen as CreateAppointment } from '../../kit/PlaceholderScreen';
