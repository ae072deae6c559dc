import type { StyleProp, ViewStyle } from 'react-native';
import { isSame } from '../../services/values/isSame';
import { CardButtons } from '../pieces/CardRows';
import { BlueBtns, WhiteBtns } from '../pieces/SmallButtons';
import type { CleanServiceOrder } from './records';

export type VisitAction = 'callCustomer' | 'dispatchOrder' | 'dispatchOrderAgain' | 'setCommission';

interface VisitButtonsProps {
  state: CleanServiceOrder['state'];
  mayPay: boolean;
  act: (action: VisitAction) => () => void;
  style?: StyleProp<ViewStyle>;
}

/** What can be done with a visit from its card. */
export const VisitButtons = ({ state, mayPay, act, style }: VisitButtonsProps) => (
  <CardButtons style={style}>
    <WhiteBtns btnText="联系客户" onPress={act('callCustomer')} />
    {isSame(state, 0) && <BlueBtns btnText="派单" onPress={act('dispatchOrder')} />}
    {isSame(state, 1) && <BlueBtns btnText="重派" onPress={act('dispatchOrderAgain')} />}
    {mayPay && <BlueBtns btnText="设置提成" onPress={act('setCommission')} />}
  </CardButtons>
);
