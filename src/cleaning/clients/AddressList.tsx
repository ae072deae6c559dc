/*
 * Loads a client's addresses page by page and leaves the look of each row to the caller. The
 * button below the list opens the form for a new address with the client's id.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages, type Pages } from '../../kit/list/usePages';
import { viewStyle } from '../../look/viewStyle';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { Id } from '../../services/request/sent';
import { askNobody, queryAddresses } from './api';
import type { ClientAddress } from '../../shared/address/clientAddress';

interface AddressListProps {
  navigation: Navigation;
  /**
   * customerId picks the client and also decides whether the real query is used; pageSize may be
   * left out.
   */
  query: { customerId: Id; pageSize?: number };
  /**
   * Gets the pages next to the address, so that a row's action can change the loaded rows without
   * asking for the list again.
   */
  renderItem: (address: ClientAddress, pages: Pages<ClientAddress>) => ReactNode;
}

/** The places where a client is served, with the way to a new one. */
export function AddressList({ navigation, query, renderItem }: AddressListProps) {
  const { customerId: id } = query;
  // The hook runs in every render, as React requires, and only the query handed to it differs:
  // with an empty or missing id, askNobody stands in for queryAddresses.
  const pages = usePages(query, id ? queryAddresses : askNobody);
  return (
    <View style={viewStyle.style.page}>
      <PagedRows pages={pages} renderItem={(address) => renderItem(address, pages)} />
      <PublicPageBtn
        needWhiteBg
        btnConfig={[
          { text: '新建地址', click: () => pageTool.navigate(navigation, 'NewAddress', { id }) },
        ]}
      />
    </View>
  );
}
