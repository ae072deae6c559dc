import { View } from 'react-native';
import { viewStyle } from '../../look/viewStyle';
import { menuButton, useHeaderButton } from '../../kit/bars/useHeaderButton';
import { useLoad } from '../../kit/loading/useLoad';
import { useNavigatorBgColor } from '../../kit/bars/useNavigatorBgColor';
import { useWayBack } from '../../kit/leaving/useWayBack';
import { goBack, leaveWhenShown, type ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { noteChange } from '../../services/request/changes';
import { findSignAddress, queryElecContract } from '../api';
import { SignPage } from './DocumentArea';
import { useDocumentMenu } from './useDocumentMenu';

const { main, white } = viewStyle.font.color;
const READING_TIME = 2000;

/** The shop signs with its real name, before the customer and the worker. */
export function SignRealNameContact({ navigation, route }: ScreenProps<'SignRealNameContact'>) {
  const { lqContractId, contractId, callback } = route.params;
  const signPage = useLoad(findSignAddress, [lqContractId, 90], { once: true });

  const { value: record } = useLoad(queryElecContract, [lqContractId], { quiet: true });
  const openMenu = useDocumentMenu(navigation, { ...route.params, record }, () =>
    leaveWhenShown(navigation, READING_TIME, () =>
      pageTool.navigate(navigation, 'ContractDetail', { id: contractId }),
    ),
  );
  useNavigatorBgColor(navigation, main, white);
  useWayBack(navigation, () => {
    // The page may have stored a signature.
    noteChange();
    if (callback) callback();
    else goBack(navigation);
  });
  useHeaderButton(navigation, menuButton, white, openMenu);

  return (
    <View style={viewStyle.style.page}>
      <SignPage from={signPage} />
    </View>
  );
}
