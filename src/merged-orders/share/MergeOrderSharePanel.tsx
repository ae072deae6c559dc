import type { ComponentType } from 'react';
import type { MergedOrder } from '../records';

export interface MergeOrderSharePanelProps {
  /** The order to share: a new copy for each wish to share it. */
  shareInfo?: MergedOrder;
  /** Where the user is, for the statistics. */
  city?: string;
}

export const MergeOrderSharePanel: ComponentType<MergeOrderSharePanelProps> = () => null;
