import { PlaceholderScreen } from '../../kit/PlaceholderScreen';

export function SelectNation() {
  return <PlaceholderScreen />;
}
