import { ChangeHistory } from '../../shared/histories/ChangeHistory';
import type { ScreenProps } from '../../services/navigation/navigation';

/** The log of changes to a worker's résumé. */
export const AuntChangeHistory = ({ route }: ScreenProps<'AuntChangeHistory'>) => (
  <ChangeHistory id={route.params.id} emptyText="暂无家政员修改记录" failed="" />
);
