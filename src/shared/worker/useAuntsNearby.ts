import { useEffect, useState } from 'react';
import { usePages } from '../../kit/list/usePages';
import type { AskOptions } from '../../kit/useAsking';
import { useLatest } from '../../kit/useLatest';
import { location } from '../../services/nativeAPI/location';
import type { PageQuery } from '../../services/request/page';
import { queryAunts, type AuntFilters, type AuntListQuery } from './api';

/**
 * Workers page by page, with their distances as soon as the phone knows where it
 * is. That may take a while: the rows are then read again in their place, since
 * the user may be far down by now.
 */
export function useAuntsNearby(query: AuntFilters & { pageSize?: number }, options: AskOptions) {
  const [position, setPosition] = useState<Pick<AuntListQuery, 'latitude' | 'longitude'>>();
  const ask = (page: AuntFilters & PageQuery) => queryAunts({ ...page, ...position });
  const pages = usePages(query, ask, { ...options, onlyAfterChange: true });
  const renew = useLatest(() => pages.renew(true));

  useEffect(() => {
    location.singleLocation(200, false).then(
      (found) => {
        if (!found?.latitude) return;
        const { latitude, longitude } = found;
        setPosition({ latitude, longitude });
      },
      () => {},
    );
  }, []);
  useEffect(() => {
    if (position) renew();
  }, [position, renew]);

  return { pages, position };
}
