import { callHost } from '../hostCall';

export interface Position {
  longitude: number;
  latitude: number;
  /** Told when reverse geocoding was asked for. */
  city?: string;
  [field: string]: unknown;
}

export const location = {
  singleLocation: (targetAccuracy = 200, withReGeocode = false): Promise<Position> =>
    callHost('geolocation', 'get', { targetAccuracy, withReGeocode }),
};
