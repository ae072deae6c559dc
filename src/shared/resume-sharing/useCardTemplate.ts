/*
 * Keeps the chosen template in state and in device storage, rereading it whenever `visible` turns
 * true.
 */
import { useEffect, useRef, useState } from 'react';
import { deviceStorage } from '../../services/login/deviceStorage';

const KEY = 'AuntShareModalType';

/** The résumé card that this phone shares: 0 the detailed one, 1 the simple one. */
export function useCardTemplate(visible: boolean) {
  const [template, setTemplate] = useState(0);
  const isChosen = useRef(false);

  useEffect(() => {
    if (!visible) return;
    isChosen.current = false;
    // A slow read must not undo a choice made meanwhile. A stored '0' is a non-empty string, so it
    // is applied too.
    deviceStorage.get(KEY).then(
      (stored) => stored && !isChosen.current && setTemplate(Number(stored)),
      () => {},
    );
  }, [visible]);

  function choose(next: number) {
    isChosen.current = true;
    setTemplate(next);
    deviceStorage.set(KEY, String(next)).catch(() => {});
  }

  return [template, choose] as const;
}
