import { cityAt } from '../../backend/places';
import type { HostModule } from '../hostModule';
import { ownPosition } from '../position';

export const geolocation: HostModule = {
  get: {
    run: ({ withReGeocode }: { withReGeocode?: boolean }) => {
      const position = ownPosition();
      return { ...position, ...(withReGeocode && { city: cityAt(position)?.name }) };
    },
  },
};
