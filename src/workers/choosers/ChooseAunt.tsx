import { PlaceholderScreen } from '../../kit/PlaceholderScreen';

export function ChooseAunt() {
  return <PlaceholderScreen />;
}
