import { useOnLeave } from '../../kit/leaving/useOnLeave';
import type { ScreenProps } from '../../services/navigation/navigation';
import { SigningPage } from './SigningPage';

/** The page on which the company allows its seal to be set without asking. */
export function ContractAutoSignStep({ navigation, route }: ScreenProps<'ContractAutoSignStep'>) {
  const { url, callBack } = route.params;
  // The page tells nothing: the opener has to look how it ended.
  useOnLeave(navigation, () => callBack?.());
  return <SigningPage address={url} />;
}
