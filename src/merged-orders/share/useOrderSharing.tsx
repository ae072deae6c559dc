import { useState } from 'react';
import { useLatest } from '../../kit/useLatest';
import type { MergedOrder } from '../records';
import { MergeOrderSharePanel } from './MergeOrderSharePanel';

/** Shares an order of a list. The screen draws `shareSheet` above everything else. */
export function useOrderSharing(city?: string) {
  const [shared, setShared] = useState<MergedOrder>();
  return {
    share: useLatest((order: MergedOrder) => setShared({ ...order })),
    shareSheet: <MergeOrderSharePanel shareInfo={shared} city={city} />,
  };
}
