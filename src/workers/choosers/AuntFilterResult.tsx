import { PlaceholderScreen } from '../../kit/PlaceholderScreen';

export function AuntFilterResult() {
  return <PlaceholderScreen />;
}
