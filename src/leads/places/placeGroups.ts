import { useEffect } from 'react';
import { useLatest } from '../../kit/useLatest';
import { useLoad, type Load } from '../../kit/loading/useLoad';
import { cache } from '../../services/nativeAPI/cache';
import { loadRegions } from '../../services/places/regions';
import { withoutNulls } from '../../services/values/withoutNulls';
import { fetchAuntCommonOption, type AuntCommonOption } from '../../shared/worker/AuntCommonOption';

/** A province or a city, with its id as text. */
export interface Place {
  text: string;
  value: string;
}

interface PlaceGroups {
  south: Place[];
  north: Place[];
}

type StoredGroups = Pick<AuntCommonOption, 'southProvince' | 'northProvince'>;

const SESSION_KEY = 'native_place_cache';

const placesOf = (provinces: StoredGroups['southProvince'] = []): Place[] =>
  provinces.map(({ id, text }) => ({ text, value: String(id) }));

const groupsOf = ({ southProvince, northProvince }: StoredGroups): PlaceGroups => ({
  south: placesOf(southProvince),
  north: placesOf(northProvince),
});

async function queryGroups(): Promise<PlaceGroups> {
  const option = await fetchAuntCommonOption();
  const { southProvince, northProvince } = option;
  cache.sessionSet(SESSION_KEY, { southProvince, northProvince });
  return groupsOf(option);
}

/** The provinces: at once from the host's session, and always anew from the back end. */
export function usePlaceGroups(): Load<PlaceGroups> {
  const groups = useLoad(queryGroups);
  const takeStored = useLatest((stored?: StoredGroups) => {
    if (stored && !groups.value) groups.setValue(groupsOf(withoutNulls(stored)));
  });
  useEffect(() => cache.sessionGet(SESSION_KEY, takeStored), [takeStored]);
  return groups;
}

/** The cities of a province; one whose cities are not known stands for itself. */
export function useCitiesOf(province?: Place): Place[] {
  const { value: regions } = useLoad(loadRegions, [], { quiet: true });
  if (!province) return [];
  const cities = regions?.find(({ id }) => String(id) === province.value)?.children;
  return cities?.length
    ? cities.map(({ id, name }) => ({ text: name, value: String(id) }))
    : [province];
}
