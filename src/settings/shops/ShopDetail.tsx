import { useState } from 'react';
import { Loaded } from '../../kit/Loaded';
import { useLoad } from '../../kit/useLoad';
import { given } from '../../services/request/envelope';
import type { ScreenProps } from '../../services/navigation';
import { queryShop } from '../api';
import { ShopForm } from './ShopForm';
import { queryChoices } from '../../shared/microsite/api';

/** Adds a shop, or edits one. */
export function ShopDetail({ navigation, route }: ScreenProps<'ShopDetail'>) {
  const { shopDetail, shopCode, callback } = route.params;
  const id = shopDetail?.id || shopCode;
  const [start] = useState({ shop: shopDetail ?? {}, read: 0 });
  const shop = useLoad(
    async () => (id ? { shop: given(await queryShop(id)), read: Date.now() } : start),
    [id, start],
    { once: true },
  );
  const choices = useLoad(queryChoices, [], {
    loading: '加载中...',
    failed: '加载失败，请稍后重试',
  });
  return (
    <Loaded from={shop}>
      {(held) => (
        // What a pull has brought takes the place of what was typed.
        <ShopForm
          key={held.read}
          stored={held.shop}
          shop={shop}
          colors={choices.value?.colorList ?? []}
          navigation={navigation}
          callback={callback}
        />
      )}
    </Loaded>
  );
}
