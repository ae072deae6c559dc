/*
 * Fills AddressList with AddrBookItem cards and gives them their actions. Editing and ordering
 * navigate away, while choosing a default sends a request and then corrects the loaded rows in
 * place.
 */
import type { Pages } from '../../kit/list/usePages';
import { useSend } from '../../kit/sending/useSend';
import { isSame } from '../../services/values/isSame';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { Id } from '../../services/request/sent';
import type { ClientAddress } from '../../shared/address/clientAddress';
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
    // The request needs only the ids. The pages are passed along because tell receives the same
    // arguments and has to update them.
    send: (id: Id, _pages: Pages<ClientAddress>) => resetDefaultAddress(clientId, id),
    stays: true,
    // Clears the old default first, then sets the new one. With row 7 as default and 9 chosen, 7
    // goes to 0 and 9 to 1. The order matters when 7 is chosen again: it goes to 0 and back to 1,
    // whereas the other way round it would end at 0. Only rows already loaded are touched.
    tell: (_, id, { rows, change }) => {
      rows.forEach((row) => isSame(row.defaultFlag, 1) && change(row.id, { defaultFlag: 0 }));
      change(id, { defaultFlag: 1 });
    },
  });
  return (
    <AddressList
      navigation={navigation}
      query={{ pageSize: 20, customerId: clientId }}
      renderItem={(address, pages) => (
        <AddrBookItem
          item={address}
          onPressItem={() => pageTool.navigate(navigation, 'NewAddress', { addressId: address.id })}
          setDefaultAddr={() => void makeDefault(address.id, pages)}
          xiaDan={() =>
            pageTool.navigate(navigation, 'ValetOrder', { id: clientId, addressId: address.id })
          }
        />
      )}
    />
  );
}
