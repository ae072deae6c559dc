import { useSend } from '../../kit/useSend';
import type { Navigation } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { Id } from '../../services/request/sent';
import { AddrBookItem } from './AddrBookItem';
import { AddressList } from './AddressList';
import { resetDefaultAddress } from './api';

interface ClientAddressBookProps {
  clientId: Id;
  navigation: Navigation;
}

/** A client's addresses, to be edited and ordered for. */
export function ClientAddressBook({ clientId, navigation }: ClientAddressBookProps) {
  const { send: makeDefault } = useSend({
    send: (id: Id, _renew: () => void) => resetDefaultAddress(clientId, id),
    stays: true,
    tell: (_, _id, renew) => renew(),
  });
  return (
    <AddressList
      navigation={navigation}
      query={{ pageSize: 20, customerId: clientId }}
      renderItem={(address, renew) => (
        <AddrBookItem
          item={address}
          onPressItem={() => pageTool.navigate(navigation, 'NewAddress', { addressId: address.id })}
          setDefaultAddr={() => void makeDefault(address.id, renew)}
          xiaDan={() =>
            pageTool.navigate(navigation, 'ValetOrder', { id: clientId, addressId: address.id })
          }
        />
      )}
    />
  );
}
