import { useEffect, useState } from 'react';
import { location } from '../services/nativeAPI/location';
import { MessageTips } from '../services/MessageTips';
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

/** Where the phone was when the screen opened; missing until that is known or has failed. */
export function useWhereabouts(): Whereabouts | undefined {
  const [found, setFound] = useState<Whereabouts>();
  useEffect(() => {
    let isOpen = true;
    const take = (whereabouts: Whereabouts) => isOpen && setFound(whereabouts);
    locate(true).then(take, () => {
      if (!isOpen) return;
      take({ position: NOWHERE });
      MessageTips.showTips('请开启手机定位功能，更好的体验～');
    });
    return () => {
      isOpen = false;
    };
  }, []);
  return found;
}
