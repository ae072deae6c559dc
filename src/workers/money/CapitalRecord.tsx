import { PlaceholderScreen } from '../../kit/PlaceholderScreen';

export function CapitalRecord() {
  return <PlaceholderScreen />;
}
