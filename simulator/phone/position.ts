import type { Point } from '../backend/places';
import { phone } from './phone';

/**
 * Where the simulated phone is. A test moves it by the answer of "geolocation.get"; with a failure
 * there it finds itself nowhere, which maps tell as 0, 0.
 */
export function ownPosition(): Point {
  if ('geolocation.get' in phone.failures) return { longitude: 0, latitude: 0 };
  const given = phone.answers['geolocation.get'] as Point | undefined;
  return given ?? { longitude: 120.133106, latitude: 30.279624 };
}
