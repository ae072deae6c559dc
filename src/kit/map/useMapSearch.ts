import { useEffect, useRef, useState } from 'react';
import { settings } from '../../config/settings';
import type { Failure } from '../../services/failure';
import { mapApi } from '../../services/places/mapApi';
import type { RouteParams } from '../../services/navigation/routeGroup';
import { told } from '../../services/feedback/tellFailure';
import { useNewest } from '../loading/useNewest';
import {
  cityOf,
  placeOfTap,
  positionOf,
  toLocation,
  type Geocode,
  type MapPosition,
  type ReverseGeocode,
} from './places';
import type { MapPlace } from './routes';

type Center = NonNullable<RouteParams['MapSelect']>['center'];

const RESULTS = 25;

/**
 * The places around a point of the map, or found by a text, and the city in
 * which they lie. `moveTo` brings the map to a new centre.
 */
export function useMapSearch(start: Center, moveTo: (position: MapPosition) => void) {
  const [city, setCity] = useState('北京市');
  const [places, setPlaces] = useState<MapPlace[]>();
  const [tapped, setTapped] = useState<MapPlace>();
  /** Asks again for what was refused or lost on its way. */
  const [retry, setRetry] = useState<() => void>();
  const center = useRef<MapPosition>(undefined);
  const isLocating = useRef(false);
  /** The capital may be the centre until the phone tells its position, or the user goes on from there. */
  const isStandIn = useRef(true);
  /** What the user looks for: also where the phone turns out to be. */
  const searched = useRef('');
  const newestCenter = useNewest();
  const newestList = useNewest();
  const newestTap = useNewest();

  /** What the user may ask again after a failure. */
  const offer =
    (again: () => void) =>
    ({ isStale }: Failure) =>
      isStale || setRetry(() => again);

  const list = (ask: () => Promise<MapPlace[]>) => {
    newestList(ask()).then(
      (answer) => {
        setPlaces(answer ?? []);
        setRetry(undefined);
      },
      (failure: Failure) => {
        offer(() => list(ask))(failure);
        // The places that stand would pass for the answer.
        if (places?.length) told(failure, '加载失败，请重试');
      },
    );
  };
  const lookAround = (cityName: string) => {
    const location = toLocation(center.current ?? settings.mapCentre);
    list(() =>
      mapApi.aroundPoi(
        location,
        false,
        undefined,
        undefined,
        cityName,
        50000,
        RESULTS,
        1,
        'distance',
        'all',
      ),
    );
  };
  const find = (text: string, cityName: string) =>
    list(() => mapApi.keyPoi(text, false, undefined, cityName, true, '1', RESULTS, 1, 'all'));
  const centerOn = (position: MapPosition, cityName: string, text = '') => {
    center.current = position;
    isStandIn.current = false;
    setCity(cityName);
    moveTo(position);
    if (text) find(text, cityName);
    else if (position.latitude) lookAround(cityName);
  };
  const findAddress = (address: string, cityName?: string) => {
    newestCenter(mapApi.geocoding<Geocode[]>(address, true)).then(
      (found) => {
        const first = found?.[0];
        const position = positionOf(first);
        if (position) centerOn(position, cityName ?? cityOf(first));
        else setPlaces((held) => held ?? []);
      },
      offer(() => findAddress(address, cityName)),
    );
  };
  const findPosition = (position: MapPosition) => {
    newestCenter(mapApi.reGeocoding<ReverseGeocode>(toLocation(position), true)).then(
      (answer) => centerOn(position, cityOf(answer?.addressComponent)),
      offer(() => findPosition(position)),
    );
  };
  /** The phone's position counts until there is a centre. Without one it starts at the capital. */
  const locate = async (position?: MapPosition) => {
    const isWanted = () =>
      position ? !center.current || isStandIn.current : !center.current && isStandIn.current;
    if (start || !isWanted() || isLocating.current) return;
    isLocating.current = true;
    try {
      const place = position ?? settings.mapCentre;
      const answer = await mapApi.reGeocoding<ReverseGeocode>(toLocation(place));
      if (!isWanted()) return;
      centerOn(place, cityOf(answer?.addressComponent), searched.current);
      isStandIn.current = !position;
    } catch (failure) {
      offer(() => locate(position))(failure as Failure);
    } finally {
      isLocating.current = false;
    }
  };
  const askAgain =
    retry &&
    (() => {
      setRetry(undefined);
      retry();
    });

  useEffect(() => {
    if (typeof start === 'string') {
      if (start) findAddress(start);
    } else if (start) {
      const { longitude, latitude } = start;
      findPosition({ longitude: Number(longitude), latitude: Number(latitude) });
    }
    // Only when the map is first shown.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return {
    city,
    places,
    tapped,
    locate,
    /** There after a failure: asks once more for what did not come. */
    askAgain,

    search(text: string) {
      searched.current = text;
      if (text) {
        isStandIn.current = false;
        find(text, city);
      } else if (askAgain && !center.current) {
        askAgain();
      } else {
        lookAround(city);
      }
    },

    chooseCity(name: string) {
      setCity(name);
      findAddress(name, name);
    },

    tap(position: MapPosition) {
      isStandIn.current = false;
      newestTap(mapApi.reGeocoding<ReverseGeocode>(toLocation(position))).then(
        (answer) => setTapped(placeOfTap(position, answer)),
        () => {},
      );
    },
  };
}
