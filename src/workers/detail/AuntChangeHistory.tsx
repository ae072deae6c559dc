import { PlaceholderScreen } from '../../kit/PlaceholderScreen';

export function AuntChangeHistory() {
  return <PlaceholderScreen />;
}
