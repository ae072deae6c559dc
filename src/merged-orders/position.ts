import { useElapsed } from '../kit/useElapsed';
import { useLoad } from '../kit/useLoad';
import { location } from '../services/nativeAPI/location';
import type { HeDanPosition } from './records';

/** Stands in for a position that the phone does not tell. */
export const NOWHERE: HeDanPosition = { selfLongitude: 0, selfLatitude: 0 };

/** Milliseconds after which orders come without it: indoors, or while its user is asked, a phone may not tell. */
const PATIENCE = 5000;

interface Whereabouts {
  position: HeDanPosition;
  city?: string;
}

const nowhere: Whereabouts = { position: NOWHERE };

async function locate(withCity: boolean): Promise<Whereabouts> {
  const { longitude, latitude, city } = await location.singleLocation(200, withCity);
  return { position: { selfLongitude: longitude, selfLatitude: latitude }, city };
}

/** Where the phone is, as far as it tells soon: for the distance of an order. */
export const positionForNow = (): Promise<HeDanPosition> =>
  new Promise((resolve) => {
    setTimeout(() => resolve(NOWHERE), PATIENCE);
    locate(false).then(
      ({ position }) => resolve(position),
      () => resolve(NOWHERE),
    );
  });

/** Where the phone was when the screen opened; missing for as long as that is worth waiting for. */
export function useWhereabouts(): Whereabouts | undefined {
  const { value, state } = useLoad(locate, [true], {
    failed: '请开启手机定位功能，更好的体验～',
  });
  const isLate = useElapsed(PATIENCE);
  return value ?? (isLate || state === 'failed' ? nowhere : undefined);
}
