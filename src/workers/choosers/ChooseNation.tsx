import { PlaceholderScreen } from '../../kit/PlaceholderScreen';

export function ChooseNation() {
  return <PlaceholderScreen />;
}
