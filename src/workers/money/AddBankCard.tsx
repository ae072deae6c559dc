import { PlaceholderScreen } from '../../kit/PlaceholderScreen';

export function AddBankCard() {
  return <PlaceholderScreen />;
}
