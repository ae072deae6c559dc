import { useState } from 'react';
import { MessageTips } from '../../services/MessageTips';
import { useOnce } from '../../services/once';
import { NETWORK_FAILURE } from '../../services/request/envelope';
import { request } from '../../services/request/request';
import type { Id } from '../../services/request/sent';
import type { AuntRecord } from '../records';

/** Stores an edited copy of a résumé for sharing; the résumé itself stays as it is. */
export function useSnapshot() {
  const once = useOnce({ reusable: true });
  const [snapshotId, setSnapshotId] = useState<Id>();
  const [isSharing, setSharing] = useState(false);

  async function share(aunt: AuntRecord) {
    let answer: { snapshotId?: Id } | null;
    try {
      answer = await once(() => request.post('/b/auntsnapshot/save', aunt, true));
    } catch {
      // The request has shown its failure.
      return;
    }
    // Without its number the sheet would share the stored résumé.
    if (!answer?.snapshotId) return MessageTips.showTips(NETWORK_FAILURE);
    setSnapshotId(answer.snapshotId);
    setSharing(true);
  }

  return { snapshotId, isSharing, share, hideSharing: () => setSharing(false) };
}
