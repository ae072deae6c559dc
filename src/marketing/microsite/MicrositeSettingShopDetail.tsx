import { View } from 'react-native';
import { Loaded } from '../../kit/loading/Loaded';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import type { ScreenProps } from '../../services/navigation/navigation';
import { queryPicInfo } from './api';
import { ShopTextsForm } from './ShopTextsForm';

/** Third step of the site's settings: what it tells about the shop. */
export function MicrositeSettingShopDetail({
  navigation,
}: ScreenProps<'MicrositeSettingShopDetail'>) {
  const info = useLoad(queryPicInfo, [], { failed: '获取店铺信息失败，请重新打开' });
  return (
    <View style={viewStyle.style.page}>
      <Loaded from={info}>
        {(stored) => <ShopTextsForm navigation={navigation} record={info} stored={stored} />}
      </Loaded>
    </View>
  );
}
