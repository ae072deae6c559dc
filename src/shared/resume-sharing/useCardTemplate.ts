import { useEffect, useState } from 'react';
import { deviceStorage } from '../../services/deviceStorage';

const KEY = 'AuntShareModalType';

/** The résumé card that this phone shares: 0 the detailed one, 1 the simple one. */
export function useCardTemplate(visible: boolean) {
  const [template, setTemplate] = useState(0);

  useEffect(() => {
    if (!visible) return;
    deviceStorage.get(KEY).then(
      (stored) => stored && setTemplate(Number(stored)),
      () => {},
    );
  }, [visible]);

  function choose(next: number) {
    setTemplate(next);
    deviceStorage.set(KEY, String(next)).catch(() => {});
  }

  return [template, choose] as const;
}
