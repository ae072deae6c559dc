import { View } from 'react-native';
import { Loaded } from '../../kit/Loaded';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/useLoad';
import type { ScreenProps } from '../../services/navigation';
import { queryPicInfo } from './api';
import { ShopTextsForm } from './ShopTextsForm';

const loudly = { failed: '获取店铺信息失败，请重新打开' };

/** Third step of the site's settings: what it tells about the shop. */
export function MicrositeSettingShopDetail({
  navigation,
}: ScreenProps<'MicrositeSettingShopDetail'>) {
  const info = useLoad(queryPicInfo, loudly);
  return (
    <View style={viewStyle.style.page}>
      <Loaded from={info}>
        {(stored) => <ShopTextsForm navigation={navigation} stored={stored} />}
      </Loaded>
    </View>
  );
}
