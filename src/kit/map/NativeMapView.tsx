import { useLayoutEffect, useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { onHostEvent } from '../../services/host/hostEvents';
import {
  hostView,
  tellView,
  type HostMapPlace,
  type HostView,
} from '../../services/nativeAPI/hostView';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useLatest } from '../useLatest';
import { isFound, type MapPosition } from './places';

export interface NativeMapViewProps {
  mapParam?: HostMapPlace;
  /** Locates the user instead of showing the given place. */
  location?: boolean;
  /** Without one the map fills its place. */
  height?: number;
  onLocation?: (position: MapPosition) => void;
  /** Gets the positions instead, when `mapParam` asks for geocoded ones. */
  geocoderLocatio?: (position: MapPosition) => void;
  initError?: () => void;
}

/** The Android host's own map. Where the host has none, a panel asks for a newer app. */
export function NativeMapView({ height, ...props }: NativeMapViewProps) {
  const [HostMap] = useState(() => hostView('CustomMapView'));
  const size = height === undefined ? styles.whole : { height };
  if (!HostMap) {
    return (
      <View style={[styles.missing, size]}>
        <Text style={styles.hint}>当前版本不支持显示地图，请升级到最新版本APP</Text>
      </View>
    );
  }
  return <DrawnMap {...props} HostMap={HostMap} size={size} />;
}

interface DrawnMapProps extends Omit<NativeMapViewProps, 'height'> {
  HostMap: HostView<'CustomMapView'>;
  size: ViewStyle;
}

function DrawnMap({ HostMap, size, ...props }: DrawnMapProps) {
  const view = useRef<ComponentRef<typeof HostMap>>(null);
  const newest = useLatest(() => props);

  // One command for each appearance: the host shows nothing else afterwards.
  useLayoutEffect(() => {
    const drawn = view.current;
    const { location, mapParam } = newest();
    tellView(drawn, location ? 'location' : 'show', { zoom: 15, ...mapParam });
    const endFound = onHostEvent('location', (position) => {
      if (!isFound(position)) return;
      const { mapParam: asked, geocoderLocatio, onLocation } = newest();
      const tell = asked?.needGeocoderLocation ? geocoderLocatio : onLocation;
      tell?.(position);
    });
    const endFailed = onHostEvent('initError', () => newest().initError?.());
    return () => {
      tellView(drawn, 'clear');
      endFound();
      endFailed();
    };
  }, [newest]);

  return <HostMap ref={view} onceLocation style={[styles.map, size]} />;
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  map: { flexShrink: 1 },
  missing: {
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 16,
    backgroundColor: viewStyle.background.E5E5E5,
  },
  hint: { fontSize: 14, lineHeight: 20, color: viewStyle.font.color.c666, textAlign: 'center' },
});
