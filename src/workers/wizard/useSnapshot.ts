import { useState } from 'react';
import type { Id } from '../../services/request/sent';
import { useSend } from '../../kit/sending/useSend';
import { saveSnapshot } from '../api';
import type { useWorkingAunt } from './workingAunt';

/** Stores the edited copy of a résumé and opens the sheet that shares it. */
export function useSnapshot(working: ReturnType<typeof useWorkingAunt>['working']) {
  const [snapshotId, setSnapshotId] = useState<Id>();
  const [isSharing, setSharing] = useState(false);
  const { send: share, hold } = useSend({
    send: async () => {
      const copy = working.take();
      return { copy, id: await saveSnapshot(copy) };
    },
    loading: '奋力加载中...',
    stays: true,
    next: ({ id }) => {
      setSnapshotId(id);
      setSharing(true);
    },
    tell: ({ copy }) => working.settle(copy),
  });
  return { snapshotId, isSharing, share, hold, hideSharing: () => setSharing(false) };
}
