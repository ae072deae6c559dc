import { PlaceholderScreen } from '../../kit/PlaceholderScreen';

export function AuntFilter() {
  return <PlaceholderScreen />;
}
