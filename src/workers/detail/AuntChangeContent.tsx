import { PlaceholderScreen } from '../../kit/PlaceholderScreen';

export function AuntChangeContent() {
  return <PlaceholderScreen />;
}
