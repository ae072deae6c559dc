import type { Point } from '../backend/places';
import { phone } from './phone';

/** Where the simulated phone is. A test moves it by the answer of "geolocation.get". */
export function ownPosition(): Point {
  const given = phone.answers['geolocation.get'] as Point | undefined;
  return given ?? { longitude: 120.133106, latitude: 30.279624 };
}
