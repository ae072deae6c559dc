/*
 * Loads one contract by the id in the route and shows it through ContractPage once Loaded has a
 * value to hand on. What useContract returns is spread into the page, so costs and credit items
 * reach it beside the loaded detail. Leaving hands the contract as it then stands to the opener's
 * callback.
 */
import { View } from 'react-native';
import { Loaded } from '../../kit/loading/Loaded';
import { viewStyle } from '../../look/viewStyle';
import { menuButton, useHeaderButton } from '../../kit/bars/useHeaderButton';
import { useNavigatorBgColor } from '../../kit/bars/useNavigatorBgColor';
import { useTimeOnScreen } from '../../kit/time/useTimeOnScreen';
import { useWayBack } from '../../kit/leaving/useWayBack';
import { goBack, type ScreenProps } from '../../services/navigation/navigation';
import { ContractPage } from './ContractPage';
import { useContract } from './useContract';
import { useContractMenu } from './useContractMenu';

const { main, white } = viewStyle.font.color;

/** The screen of one contract. */
export function ContractDetail({ navigation, route }: ScreenProps<'ContractDetail'>) {
  const { id, addType, callback } = route.params;
  const held = useContract(id);
  const { contract } = held;

  useNavigatorBgColor(navigation, main, white);
  useWayBack(
    navigation,
    () => {
      // The opener is told before the screen is left. A contract that never loaded is passed on as
      // undefined, not null, so the callback has to cope with nothing.
      callback?.(contract.value ?? undefined);
      goBack(navigation);
    },
    { gestureEnabled: true },
  );
  useHeaderButton(navigation, menuButton, white, useContractMenu(navigation, id));
  useTimeOnScreen('contractDetailView');

  return (
    <View style={viewStyle.style.page}>
      <Loaded from={contract}>
        {(detail) => (
          <ContractPage
            {...held}
            detail={detail}
            addType={addType}
            navigation={navigation}
            route={route}
          />
        )}
      </Loaded>
    </View>
  );
}
