import { ChangeHistory } from '../../shared/histories/ChangeHistory';
import type { ScreenProps } from '../../services/navigation/navigation';

/** Who changed a lead, and when, newest first. */
export const ClueRecord = ({ route }: ScreenProps<'ClueRecord'>) => (
  <ChangeHistory id={route.params.clueId} pageSize={10} emptyText="暂无内容" />
);
