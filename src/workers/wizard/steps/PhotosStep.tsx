import { PlaceholderScreen } from '../../../kit/PlaceholderScreen';
import type { StepProps } from './stepProps';

export function PhotosStep(_props: StepProps) {
  return <PlaceholderScreen />;
}
