import { useRef, useState } from 'react';
import { toLocation, type MapPosition } from '../../kit/map/places';
import { mapApi } from '../../services/places/mapApi';

/** The map provider gives an empty list in place of a text that it lacks. */
interface Place {
  addressComponent?: {
    streetNumber?: { street?: string | unknown[]; number?: string | unknown[] };
  };
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** Street and house of the first position whose address can be found; later ones are near it. */
export function useStreet() {
  const [street, setStreet] = useState<string>();
  const isAsked = useRef(false);

  function find(position: MapPosition) {
    if (isAsked.current) return;
    isAsked.current = true;
    mapApi.reGeocoding<Place | undefined>(toLocation(position)).then(
      (place) => {
        const { street: name, number } = place?.addressComponent?.streetNumber ?? {};
        setStreet(textOf(name) + textOf(number));
      },
      // The next position tries again. Signing in does not need the address.
      () => {
        isAsked.current = false;
      },
    );
  }
  return { street, find };
}
