import type { AskOptions } from '../kit/loading/useAsking';
import { useElapsed } from '../kit/time/useElapsed';
import { useLoad } from '../kit/loading/useLoad';
import { location, POSITION_PATIENCE } from '../services/nativeAPI/location';
import type { HeDanPosition } from './records';

/** Stands in for a position that the phone does not tell. */
export const NOWHERE: HeDanPosition = { selfLongitude: 0, selfLatitude: 0 };

interface Whereabouts {
  position: HeDanPosition;
  city?: string;
}

const nowhere: Whereabouts = { position: NOWHERE };

async function locate(withCity: boolean): Promise<Whereabouts> {
  const { longitude, latitude, city } = await location.singleLocation(200, withCity);
  return { position: { selfLongitude: longitude, selfLatitude: latitude }, city };
}

/** Missing for as long as that is worth waiting for. What comes later is taken as well. */
function useLocated(withCity: boolean, options: AskOptions): Whereabouts | undefined {
  const { value, state } = useLoad(locate, [withCity], options);
  const hasFailed = state === 'failed';
  // Nor is it waited for a second time.
  const isLate = useElapsed(hasFailed ? 0 : POSITION_PATIENCE);
  return value ?? (isLate || hasFailed ? nowhere : undefined);
}

/** Where the phone was when the screen opened. A list would begin anew with each of its steps. */
export const useWhereabouts = () =>
  useLocated(true, { failed: '请开启手机定位功能，更好的体验～', once: true });

/** Where the phone is now, for the distance of an order. */
export const usePosition = () => useLocated(false, { quiet: true })?.position;

/** Where the phone was when the screen opened, as the one below knew it, or else as soon as it is told. */
export function useGivenPosition(given: HeDanPosition = NOWHERE): HeDanPosition {
  const isKnown = !!given.selfLatitude;
  const { value } = useLoad(locate, !isKnown && [false], { quiet: true, once: true });
  return isKnown ? given : (value?.position ?? NOWHERE);
}
