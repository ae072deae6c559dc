import { useEffect } from 'react';
import { usePages } from '../../kit/list/usePages';
import type { AskOptions } from '../../kit/loading/useAsking';
import { useLatest } from '../../kit/useLatest';
import { useLoad } from '../../kit/loading/useLoad';
import { Failure } from '../../services/failure';
import { location } from '../../services/nativeAPI/location';
import type { PageQuery } from '../../services/request/page';
import { queryAunts, type AuntFilters } from './api';

async function locate() {
  const { latitude, longitude } = await location.singleLocation(200, false);
  // Some hosts tell so that they have found nothing.
  if (!latitude) throw new Failure();
  return { latitude, longitude };
}

/**
 * Workers page by page, with their distances as soon as the phone knows where it
 * is. That may take a while, or until the user allows it: the rows are then read
 * again in their place, since he may be far down by now.
 */
export function useAuntsNearby(query: AuntFilters & { pageSize?: number }, options: AskOptions) {
  const position = useLoad(locate, [], { quiet: true, once: true }).value;
  const ask = (page: AuntFilters & PageQuery) => queryAunts({ ...page, ...position });
  const pages = usePages(query, ask, { ...options, onlyAfterChange: true });
  const renew = useLatest(() => pages.renew(true));

  useEffect(() => {
    if (position) renew();
  }, [position, renew]);

  return { pages, position };
}
