import { View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { viewStyle } from '../../look/viewStyle';
import { leaveWith, type ScreenProps } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { askNobody, queryAddresses } from '../clients/api';
import { AddrListItem } from './AddrListItem';

/** Chooses the address at which a client is served. */
export function ChooseAddress({ navigation, route }: ScreenProps<'ChooseAddress'>) {
  const { customerId, callback } = route.params;
  const pages = usePages({ pageSize: 20, customerId }, customerId ? queryAddresses : askNobody);
  const add = () =>
    pageTool.navigate(navigation, 'NewAddress', { id: customerId, callback: () => pages.renew() });
  return (
    <View style={viewStyle.style.page}>
      <PagedRows
        pages={pages}
        renderItem={(address) => (
          <AddrListItem
            address={address}
            onPress={() => leaveWith(navigation, () => callback?.(address))}
          />
        )}
      />
      <PublicPageBtn needWhiteBg btnConfig={[{ text: '新建地址', click: add }]} />
    </View>
  );
}
