/*
 * Answers with the simulated phone's own position, adding the city's name when `withReGeocode`
 * asks for it. Each request is also noted on the shared `phone`, and the map package reports no
 * position until that is set.
 */
import { cityAt } from '../../backend/places';
import type { HostModule } from '../hostModule';
import { phone } from '../phone';
import { ownPosition } from '../position';

export const geolocation: HostModule<'geolocation'> = {
  get: {
    run: ({ withReGeocode }) => {
      phone.hasAskedPosition = true;
      const position = ownPosition();
      return { ...position, ...(withReGeocode && { city: cityAt(position)?.name }) };
    },
  },
};
