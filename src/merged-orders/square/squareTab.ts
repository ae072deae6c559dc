import type { Navigation } from '../../services/navigation/navigation';
import type { HeDanPosition, MergedOrder } from '../records';

export interface SquareTabProps {
  navigation: Navigation;
  /** Missing until the phone has told where it is, or that it can't. */
  locations?: HeDanPosition;
  share: (order: MergedOrder) => void;
}
