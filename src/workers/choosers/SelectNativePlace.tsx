import { PlaceholderScreen } from '../../kit/PlaceholderScreen';

export function SelectNativePlace() {
  return <PlaceholderScreen />;
}
