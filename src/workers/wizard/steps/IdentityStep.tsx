import { PlaceholderScreen } from '../../../kit/PlaceholderScreen';
import type { IdentityStepProps } from './stepProps';

export function IdentityStep(_props: IdentityStepProps) {
  return <PlaceholderScreen />;
}
