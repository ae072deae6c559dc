import { PlaceholderScreen } from '../../kit/PlaceholderScreen';

export function AddCareer() {
  return <PlaceholderScreen />;
}
