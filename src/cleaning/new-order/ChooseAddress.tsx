import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import { AddressList } from '../clients/AddressList';
import { AddrListItem } from './AddrListItem';

/** Chooses the address at which a client is served. */
export const ChooseAddress = ({ navigation, route }: ScreenProps<'ChooseAddress'>) => (
  <AddressList
    navigation={navigation}
    query={{ pageSize: 20, customerId: route.params.customerId }}
    renderItem={(address) => (
      <AddrListItem
        address={address}
        onPress={() => leaveWith(navigation, () => route.params.callback?.(address))}
      />
    )}
  />
);
