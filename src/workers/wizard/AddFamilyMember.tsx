import { PlaceholderScreen } from '../../kit/PlaceholderScreen';

export function AddFamilyMember() {
  return <PlaceholderScreen />;
}
