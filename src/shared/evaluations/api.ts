import { given } from '../../services/request/envelope';
import { ask } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';

/** Lets a customer rate the worker without a login. */
export async function signInvitation(id: Id) {
  const answer = await ask<Sent<{
    commentInvitationSignature: { signature: string; invitationId: Id };
  }> | null>('/b/auntcomment/getCommentInvitationSignature', { id });
  const { signature, invitationId } = answer?.commentInvitationSignature ?? {};
  return { signature: given(signature), invitationId: given(invitationId) };
}
