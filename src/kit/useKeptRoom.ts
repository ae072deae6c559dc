import { useEffect, useState } from 'react';
import { deviceStorage } from '../services/login/deviceStorage';

/**
 * Whether to keep the room of what comes after the rest of a screen, so that nothing moves under
 * a finger that already aims:
 *
 *     const { value: ads, state } = useLoad(queryAds);
 *     const hasRoom = useKeptRoom('ads', ads && ads.length > 0, state === 'failed');
 *
 * While it is awaited, it has its room unless there was nothing the last time on this phone.
 */
export function useKeptRoom(name: string, isThere: boolean | undefined, hasFailed = false) {
  const key = `nothingCame:${name}`;
  const [wasNothing, setWasNothing] = useState(false);
  // At a return it is asked again: its room would come and go once more.
  const [isGivenUp, giveUp] = useState(false);
  if (hasFailed && !isGivenUp) giveUp(true);
  useEffect(() => {
    // Without the storage it has its room.
    deviceStorage.get(key).then(
      (noted) => setWasNothing(!!noted),
      () => {},
    );
  }, [key]);
  useEffect(() => {
    if (isThere === undefined) return;
    const noted = isThere ? deviceStorage.remove(key) : deviceStorage.set(key, 'true');
    noted.catch(() => {});
  }, [key, isThere]);
  return isThere ?? !(wasNothing || isGivenUp);
}
