import { useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { DrawnMap } from './DrawnMap';

/** A map drawn in a view. Tests have no page to draw on, and get none. */
export function useDrawnMap() {
  const box = useRef<View>(null);
  const [map, setMap] = useState<DrawnMap>();
  useEffect(() => {
    if (typeof document === 'undefined') return;
    const drawn = new DrawnMap(box.current as unknown as HTMLElement);
    setMap(drawn);
    return () => drawn.remove();
  }, []);
  return [box, map] as const;
}
