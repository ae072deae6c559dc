import { useEffect, useImperativeHandle, useRef, type Ref } from 'react';
import { View, type ViewProps } from 'react-native-web';
import { findAddress, type Point } from '../../backend/places';
import { ownPosition } from '../position';
import type { DrawnMap } from './DrawnMap';
import { useDrawnMap } from './useDrawnMap';
import { hostTells } from '../hostTells';

interface MapCommand extends Partial<Point> {
  zoom?: number;
  city?: string;
  address?: string;
  title?: string;
  snippet?: string;
  needGeocoderLocation?: boolean;
}

const FIX_TIME = 600;

function pointOf({ longitude, latitude, city = '', address = '' }: MapCommand) {
  if (longitude && latitude) return { longitude, latitude };
  const found = findAddress(address || city, city);
  return found && (found.place ?? found.city);
}

/** The Android host's map: it shows a place, or where the phone is. */
export function CustomMapView({ ref, style }: ViewProps & { ref?: Ref<unknown> }) {
  const [box, map] = useDrawnMap();
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);
  const command = useRef<(map: DrawnMap) => void>(undefined);

  // The first command comes before there is a map.
  useEffect(() => {
    if (map) command.current?.(map);
  }, [map]);

  useImperativeHandle(ref, () => {
    const run = (next: (map: DrawnMap) => void) => {
      command.current = next;
      if (map) next(map);
    };
    return {
      show: (given: MapCommand) =>
        run((drawn) => {
          const point = pointOf(given);
          if (!point) return;
          const { longitude, latitude } = point;
          const { title, snippet: description } = given;
          drawn.show({ markers: [{ longitude, latitude, title, description }] });
          drawn.moveTo(point, given.zoom);
          if (given.needGeocoderLocation) hostTells('location', point);
        }),
      location: ({ zoom }: MapCommand) =>
        run((drawn) => {
          waiting.current = setTimeout(() => {
            const point = ownPosition();
            drawn.show({ ownPosition: point });
            drawn.moveTo(point, zoom);
            hostTells('location', point);
          }, FIX_TIME);
        }),
      clear: () => clearTimeout(waiting.current),
    };
  });

  return <View ref={box} style={[{ overflow: 'hidden' }, style]} />;
}
