import type { Navigation } from '../../services/navigation/navigation';
import { appTool } from '../../services/publicTool/appTool';
import { tellFailure } from '../../services/feedback/tellFailure';
import { offerPage } from '../../kit/share-popup/offerPage';

export interface SharedContract {
  title: string;
  message: string;
  url: string;
  /** Of the screen that shares: what comes after it was left is offered to nobody. */
  navigation: Pick<Navigation, 'isFocused'>;
}

/** Offers a contract's link to WeChat and by SMS, in the shop's name. */
export async function handleShareClick(shared: SharedContract): Promise<void> {
  const { title, message, url, navigation } = shared;
  const shop = await appTool.getShopInfo().catch(tellFailure);
  if (!shop || !navigation.isFocused()) return;
  offerPage({ title, content: message, image: shop.appLogo, url, sms: `${message}: ` });
}
