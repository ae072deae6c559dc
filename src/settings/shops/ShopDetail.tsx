/*
 * Works out which shop is meant and opens the form on it. An id in the passed record wins over the
 * shop code; with either one the shop is read anew and the form waits for it, with neither the
 * form opens at once.
 */
import { Loaded } from '../../kit/loading/Loaded';
import { useLoad } from '../../kit/loading/useLoad';
import { given } from '../../services/request/envelope';
import type { ScreenProps } from '../../services/navigation/navigation';
import { queryShop } from '../api';
import { ShopForm } from './ShopForm';
import { queryChoices } from '../../shared/microsite/api';

/** Adds a shop, or edits one. */
export function ShopDetail({ navigation, route }: ScreenProps<'ShopDetail'>) {
  const { shopDetail, shopCode, callback } = route.params;
  const id = shopDetail?.id || shopCode;
  const shop = useLoad(async () => given(await queryShop(id!)), id && [id]);
  const choices = useLoad(queryChoices, [], {
    loading: '加载中...',
    failed: '加载失败，请稍后重试',
  });
  const form = { shop, choices, navigation, callback };
  // Without an id there is nothing to read: the header button of the list passes {}, which becomes
  // an empty form.
  if (!id) return <ShopForm {...form} stored={shopDetail ?? {}} />;
  return <Loaded from={shop}>{(stored) => <ShopForm {...form} stored={stored} />}</Loaded>;
}
