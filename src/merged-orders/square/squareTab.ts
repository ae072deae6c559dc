import type { Ref } from 'react';
import type { Navigation } from '../../services/navigation';
import type { HeDanPosition, MergedOrder } from '../records';

export interface SquareTabHandle {
  /** Asks the first page again, after another screen. */
  reload(): void;
}

export interface SquareTabProps {
  ref?: Ref<SquareTabHandle>;
  navigation: Navigation;
  /** Missing until the phone has told where it is, or that it can't. */
  locations?: HeDanPosition;
  share: (order: MergedOrder) => void;
}
