/*
 * Puts the map package's interface over the simulator's drawn map. `useDrawnMap` gives the box
 * and, once there is one, the map; effects then hand it the region, the phone's position, the
 * markers and the tap listener. While there is no map, the handlers sit on the view itself, where
 * a test can fire them.
 */
import { Children, isValidElement, useEffect, useImperativeHandle, useRef } from 'react';
import type { ReactElement, ReactNode, Ref } from 'react';
import { Text, View, type ViewProps } from 'react-native';
import type { Point } from '../../backend/places';
import { zoomFor } from '../map/projection';
import { useDrawnMap } from '../map/useDrawnMap';
import { phone } from '../phone';
import { ownPosition } from '../position';

interface Region extends Point {
  latitudeDelta: number;
  longitudeDelta: number;
}

interface MarkerProps {
  coordinate: Point;
  title?: string;
  description?: string;
}

interface MapViewProps extends ViewProps {
  ref?: Ref<{ animateToRegion(region: Region): void }>;
  initialRegion?: Region;
  showsUserLocation?: boolean;
  onPress?: (event: { nativeEvent: { coordinate: Point } }) => void;
  onUserLocationChange?: (event: { nativeEvent: { coordinate: Point } }) => void;
  children?: ReactNode;
}

const FIX_TIME = 600;
/**
 * Compares the element's own type, so a marker wrapped in another component is not drawn on the
 * map.
 */
const isMarker = (child: ReactNode): child is ReactElement<MarkerProps> =>
  isValidElement(child) && child.type === Marker;

/** The phone's map with what the module uses of it, over a drawn map. */
export default function MapView({ ref, initialRegion, children, ...props }: MapViewProps) {
  const { showsUserLocation, onPress, onUserLocationChange, ...view } = props;
  const [box, map] = useDrawnMap();
  // Holds the region last asked for, so one requested before the map exists is shown when it
  // arrives. Later changes of `initialRegion` are ignored, as a ref takes only its first value.
  const wanted = useRef(initialRegion);
  const listener = useRef(onUserLocationChange);
  // Runs after every render, so the delayed position report calls the newest listener without
  // restarting its timer.
  useEffect(() => {
    listener.current = onUserLocationChange;
  });

  const show = (region: Region | undefined) => {
    wanted.current = region;
    const width = (box.current as unknown as HTMLElement | null)?.clientWidth;
    // The zoom depends on the width of the box, so without a map, a region or a width nothing
    // moves and the region is merely remembered.
    if (map && region && width) map.moveTo(region, zoomFor(region.longitudeDelta, width));
  };
  useImperativeHandle(ref, () => ({ animateToRegion: show }));
  useEffect(() => {
    show(wanted.current);
    // Once there is a map.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [map]);

  // Reports the position once, 600 ms after the map or `showsUserLocation` changes.
  // `phone.hasAskedPosition` is read when the effect runs, so setting it does not by itself start
  // a report.
  useEffect(() => {
    // Switched off, or never asked for, the phone tells nothing.
    if (!showsUserLocation || !phone.hasAskedPosition || phone.lack.includes('position')) return;
    const fix = setTimeout(() => {
      const coordinate = ownPosition();
      map?.show({ ownPosition: coordinate });
      listener.current?.({ nativeEvent: { coordinate } });
    }, FIX_TIME);
    // Unmounting or a change within those 600 ms cancels the report, so a map that is gone tells
    // nothing.
    return () => clearTimeout(fix);
  }, [map, showsUserLocation]);

  // Without a dependency list this follows each render, keeping `onPress` and the markers current.
  // Each marker is flattened: the fields of its `coordinate` end up beside `title` and
  // `description`.
  useEffect(() => {
    map?.show({
      onTap: (coordinate) => onPress?.({ nativeEvent: { coordinate } }),
      markers: Children.toArray(children)
        .filter(isMarker)
        .map(({ props: { coordinate, ...texts } }) => ({ ...coordinate, ...texts })),
    });
  });

  // A test presses the view itself, with the coordinate in the event.
  const testProps = map ? {} : { onPress, onUserLocationChange };
  return (
    <View {...view} {...(testProps as object)} ref={box}>
      {children}
    </View>
  );
}

/** Drawn by the map; its texts stand in the page for readers and tests. */
export function Marker({ title, description }: MarkerProps) {
  return (
    <View style={{ position: 'absolute', width: 1, height: 1, overflow: 'hidden' }}>
      <Text>{title}</Text>
      <Text>{description}</Text>
    </View>
  );
}
