import { PlaceholderScreen } from '../../kit/PlaceholderScreen';

export function CapitalContract() {
  return <PlaceholderScreen />;
}
