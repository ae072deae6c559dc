import { PlaceholderScreen } from '../../../kit/PlaceholderScreen';
import type { OptionStepProps } from './stepProps';

export function PersonalDataStep(_props: OptionStepProps) {
  return <PlaceholderScreen />;
}
