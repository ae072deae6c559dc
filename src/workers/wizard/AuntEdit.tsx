import { PlaceholderScreen } from '../../kit/PlaceholderScreen';

export function AuntEdit() {
  return <PlaceholderScreen />;
}
