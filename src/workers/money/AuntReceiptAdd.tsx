import { PlaceholderScreen } from '../../kit/PlaceholderScreen';

export function AuntReceiptAdd() {
  return <PlaceholderScreen />;
}
