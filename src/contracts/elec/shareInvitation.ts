import { appTool } from '../../services/publicTool/appTool';
import { tellFailure } from '../../services/feedback/tellFailure';
import { handleShareClick, type SharedContract } from './handleShareClick';

interface Invitation extends Omit<SharedContract, 'message'> {
  /** What the user, named before it, invites to. */
  request: string;
}

/** Offers a page of an electronic contract to the one who is to read or sign it. */
export async function shareInvitation({ request, ...shared }: Invitation): Promise<void> {
  try {
    const user = await appTool.getUserInfo();
    const shop = await appTool.getShopInfo();
    const message = `${shop.name ?? ''}的${user.name ?? ''}${request}`;
    await handleShareClick({ ...shared, message });
  } catch (failure) {
    tellFailure(failure);
  }
}
