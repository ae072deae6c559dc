import { callHost } from '../host/hostCall';

export interface Position {
  longitude: number;
  latitude: number;
  /** Told when reverse geocoding was asked for. */
  city?: string;
  [field: string]: unknown;
}

/** Milliseconds for which a position is waited for: indoors, or while its user is asked, a phone may not tell. */
export const POSITION_PATIENCE = 5000;

export const location = {
  singleLocation: (targetAccuracy = 200, withReGeocode = false): Promise<Position> =>
    callHost('geolocation', 'get', { targetAccuracy, withReGeocode }),
};
