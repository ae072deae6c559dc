import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { mapApi } from '../../services/places/mapApi';
import { useNewest } from '../loading/useNewest';
import { areTexts, placedPoints, positionOf, type Geocode, type MapPosition } from './places';
import { PlatformMap, type PlatformMapHandle } from './PlatformMap';
import type { MapPoint } from './routes';

/** The phone's map takes a camera only some time after it has appeared. */
const MAP_START = 1000;

/** The given points on the phone's own map, or the user's position when there are none. */
export function PointsMap({ points }: { points: MapPoint[] | string[] }) {
  const map = useRef<PlatformMapHandle>(null);
  const records = areTexts(points) ? [] : placedPoints(points);
  const isCentered = useRef(areTexts(points) || records.length > 0);
  const newest = useNewest();

  useEffect(() => {
    if (areTexts(points)) {
      newest(mapApi.geocoding<Geocode[]>(points.join('|'), true)).then(
        (found) => {
          const position = positionOf(found?.[0]);
          if (position) map.current?.moveTo(position);
        },
        () => {},
      );
      return;
    }
    const first = records[0];
    if (!first) return;
    const start = setTimeout(() => map.current?.moveTo(first), MAP_START);
    return () => clearTimeout(start);
    // The points of the first show stay.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const findOwn = (position: MapPosition) => {
    if (isCentered.current) return;
    isCentered.current = true;
    map.current?.moveTo(position);
  };
  return (
    <PlatformMap
      ref={map}
      style={styles.map}
      center={records[0]}
      markers={records.map(({ longitude, latitude, title, infoWindowSnippet }) => ({
        longitude,
        latitude,
        title: title ?? undefined,
        description: infoWindowSnippet ?? undefined,
      }))}
      onOwnPosition={findOwn}
    />
  );
}

const styles = StyleSheet.create({ map: { flex: 1 } });
