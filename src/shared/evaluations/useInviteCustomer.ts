import { resized } from '../../look/pictures';
import { getAuntCallName } from '../../services/login/auntCallName';
import { useSend } from '../../kit/sending/useSend';
import { composeSms } from '../../services/sharing/composeSms';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { isSame } from '../../services/values/isSame';
import { share } from '../../services/nativeAPI/share';
import type { ParamsOf } from '../../services/navigation/routeGroup';
import { initialOf } from '../../services/values/graphemes';
import { encodeAddress, pageQuery } from '../../services/sharing/pageAddress';
import { avatarOf } from '../worker/avatarOf';
import { signInvitation } from './api';

type Invitation = Pick<
  ParamsOf<'AuntEvaluateList'>,
  'auntId' | 'name' | 'sex' | 'auntHeadPhoto' | 'bizId' | 'bizType'
>;

const CONTRACT = 1;

async function signedPage({ auntId, name, bizId, bizType }: Invitation, templateId: number) {
  const { signature, invitationId } = await signInvitation(auntId);
  const query = pageQuery({
    signature,
    invitationId,
    name,
    type: templateId,
    ...(isSame(bizType, CONTRACT) && { bizId, bizType }),
  });
  return globalValueConfig.h5Route.customerEvaluationUrl + query;
}

/** Sends a customer the page on which the worker is rated; without a signature nothing goes out. */
export function useInviteCustomer() {
  const { send } = useSend({
    send: (_target: 'WEIXIN' | 'WEIXIN_CIRCLE' | 'SMS', templateId: number, aunt: Invitation) =>
      signedPage(aunt, templateId),
    stays: true,
    next: (page, target, _templateId, { name, auntHeadPhoto, sex }) => {
      const text = `为了给您提供更好的服务，请您对${initialOf(name)}${getAuntCallName()}做一下评价吧～`;
      if (target === 'SMS') {
        void composeSms(text, encodeAddress(page));
        return;
      }
      const picture = resized(avatarOf({ auntHeadPhoto, identity: { sex } }));
      // The facade tells the user how it went.
      share.shareWebpage(target, '邀请评价', text, picture, page).catch(() => {});
    },
  });
  return send;
}
