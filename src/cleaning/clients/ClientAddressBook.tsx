import { View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { PagedRows } from '../../kit/list/PagedRows';
import { refreshRow } from '../../kit/list/refreshRow';
import { usePages } from '../../kit/list/usePages';
import { viewStyle } from '../../look/viewStyle';
import type { Navigation } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { Id } from '../../services/request/sent';
import { useSend } from '../../kit/useSend';
import { askNobody, queryAddress, queryAddresses, resetDefaultAddress } from './api';
import { AddrBookItem } from './AddrBookItem';

interface ClientAddressBookProps {
  clientId: Id;
  navigation: Navigation;
}

/** The places where a client is served. */
export function ClientAddressBook({ clientId, navigation }: ClientAddressBookProps) {
  const pages = usePages(
    { pageSize: 20, customerId: clientId },
    clientId ? queryAddresses : askNobody,
  );
  const { send: makeDefault } = useSend(
    (id: Id) => resetDefaultAddress(clientId, id),
    { stays: true },
    (isDone) => isDone && pages.renew(true),
  );
  const add = () =>
    pageTool.navigate(navigation, 'NewAddress', { id: clientId, callback: () => pages.renew() });

  return (
    <View style={viewStyle.style.page}>
      <PagedRows
        pages={pages}
        renderItem={(address) => (
          <AddrBookItem
            item={address}
            onPressItem={() =>
              pageTool.navigate(navigation, 'NewAddress', {
                addressId: address.id,
                callback: () => void refreshRow(pages, address.id, queryAddress),
              })
            }
            setDefaultAddr={() => void makeDefault(address.id)}
            xiaDan={() =>
              pageTool.navigate(navigation, 'ValetOrder', { id: clientId, addressId: address.id })
            }
          />
        )}
      />
      <PublicPageBtn needWhiteBg btnConfig={[{ text: '新建地址', click: add }]} />
    </View>
  );
}
