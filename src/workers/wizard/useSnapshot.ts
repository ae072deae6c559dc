import { useState } from 'react';
import type { Id } from '../../services/request/sent';
import { useSend } from '../../kit/useSend';
import { saveSnapshot } from '../api';
import type { AuntRecord } from '../../shared/worker/records';

/** Stores the edited copy of a résumé and opens the sheet that shares it. */
export function useSnapshot(aunt: AuntRecord) {
  const [snapshotId, setSnapshotId] = useState<Id>();
  const [isSharing, setSharing] = useState(false);
  const { send: share, hold } = useSend(
    () => saveSnapshot(aunt),
    { loading: '奋力加载中...', stays: true },
    (id) => {
      setSnapshotId(id);
      setSharing(true);
    },
  );
  return { snapshotId, isSharing, share, hold, hideSharing: () => setSharing(false) };
}
