import { cityAt } from '../../backend/places';
import type { HostModule } from '../hostModule';
import { ownPosition } from '../position';

export const geolocation: HostModule<'geolocation'> = {
  get: {
    run: ({ withReGeocode }) => {
      const position = ownPosition();
      return { ...position, ...(withReGeocode && { city: cityAt(position)?.name }) };
    },
  },
};
