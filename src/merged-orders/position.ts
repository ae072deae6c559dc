import { useLoad } from '../kit/useLoad';
import { location } from '../services/nativeAPI/location';
import type { HeDanPosition } from './records';

/** Stands in for a position that the phone does not tell. */
export const NOWHERE: HeDanPosition = { selfLongitude: 0, selfLatitude: 0 };

/** Where the phone is, and in which city if that is wanted. Rejects when the phone does not tell. */
export async function locate(withCity = false) {
  const { longitude, latitude, city } = await location.singleLocation(200, withCity);
  return { position: { selfLongitude: longitude, selfLatitude: latitude }, city };
}

interface Whereabouts {
  position: HeDanPosition;
  city?: string;
}

const nowhere: Whereabouts = { position: NOWHERE };

/** Where the phone was when the screen opened; missing until that is known or has failed. */
export function useWhereabouts(): Whereabouts | undefined {
  const { value, state } = useLoad(locate, [true], {
    failed: '请开启手机定位功能，更好的体验～',
  });
  return state === 'failed' ? nowhere : (value ?? undefined);
}
