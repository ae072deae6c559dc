import { useCallback, useState } from 'react';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { telTool } from '../../services/publicTool/telTool';
import type { AuntRecord } from '../worker/records';
import { AuntShareModal } from './AuntShareModal';

/**
 * What a worker row offers on a screen: its résumé, the share sheet and a call.
 * The screen draws `shareSheet` above everything else.
 */
export function useAuntActions(navigation: Pick<Navigation, 'navigate'>) {
  const [shared, setShared] = useState<AuntRecord>();
  const [isSharing, setSharing] = useState(false);

  return {
    open: useCallback(
      (aunt: AuntRecord) => pageTool.navigate(navigation, 'AuntDetail', { id: aunt.id! }),
      [navigation],
    ),
    share: useCallback((aunt: AuntRecord) => {
      setShared(aunt);
      setSharing(true);
    }, []),
    call: useCallback((aunt: AuntRecord) => void telTool.call(aunt.phone), []),
    shareSheet: shared && (
      <AuntShareModal visible={isSharing} aunt={shared} onCancel={() => setSharing(false)} />
    ),
  };
}
