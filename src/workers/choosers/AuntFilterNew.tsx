import { PlaceholderScreen } from '../../kit/PlaceholderScreen';

export function AuntFilterNew() {
  return <PlaceholderScreen />;
}
