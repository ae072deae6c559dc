import { PlaceholderScreen } from '../../../kit/PlaceholderScreen';
import type { OptionStepProps } from './stepProps';

export function ExperienceStep(_props: OptionStepProps) {
  return <PlaceholderScreen />;
}
