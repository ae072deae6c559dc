import { useEffect, useRef } from 'react';
import { Keyboard, Platform } from 'react-native';
import { isEmpty } from '../../services/values/checks';
import { callHost, hostOperation } from '../../services/host/hostCall';
import { location, type Position } from '../../services/nativeAPI/location';
import { ofPage } from '../../services/nativeAPI/outcome';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { tellFailure } from '../../services/feedback/tellFailure';
import { addressOfPlace, withoutRegion, type HeldAddress, type MapAddress } from './places';

/**
 * Has the user find an address on a map: the host's, or a screen of its own
 * that starts at `value`, or at the phone.
 */
export function useMapAddress(
  navigation: Pick<Navigation, 'navigate'>,
  value: HeldAddress | null | undefined,
  onChoose: (address: MapAddress) => void,
): () => void {
  const phone = useRef<Position>(undefined);
  useEffect(() => {
    if (!isEmpty(value?.latitude)) return;
    location.singleLocation(100, false).then(
      (position) => {
        phone.current = position;
      },
      () => {},
    );
    // Once, when the row appears.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const coordinate = (name: 'latitude' | 'longitude') =>
    Number(value?.[name]) || phone.current?.[name] || 0;
  const openHostMap = async () => {
    const start = {
      latitude: coordinate('latitude'),
      longitude: coordinate('longitude'),
      city: value?.city ?? '',
      address: value?.address ?? '',
    };
    // Else the keyboard would come back when the host's map has gone.
    Keyboard.dismiss();
    const chosen = await ofPage(callHost('map', 'view', start)).catch(tellFailure);
    if (chosen) onChoose(withoutRegion(chosen));
  };
  const openMap = () => {
    const { province, city, district } = value ?? {};
    pageTool.navigate(navigation, 'MapSelect', {
      center: province ? [province, city, district].join('') : undefined,
      onAddressSelect: (place) => onChoose(withoutRegion(addressOfPlace(place))),
    });
  };
  return Platform.OS === 'android' && hostOperation('map', 'view') ? openHostMap : openMap;
}
