import { PlaceholderScreen } from '../../kit/PlaceholderScreen';

export function AuntEvaluateList() {
  return <PlaceholderScreen />;
}
