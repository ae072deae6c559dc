import { PlaceholderScreen } from '../../kit/PlaceholderScreen';

export function AuntEvaluate() {
  return <PlaceholderScreen />;
}
