import { PlaceholderScreen } from '../../../kit/PlaceholderScreen';
import type { OptionStepProps } from './stepProps';

export function JobSeekingStep(_props: OptionStepProps) {
  return <PlaceholderScreen />;
}
