import {
  ROUTE_CURRENT_PAGE,
  type RouteName,
  type URLConfigEntry,
  type URLInfo,
} from './routeGroup';

/**
 * A row of a URL table: an API key, its path, and what the request log says of it. The tables are
 * kept for the hosts' other modules, which ask by key: a new request has its path in place.
 */
export const urlRow = <Key extends string>(
  name: Key,
  url: string,
  desc: string,
  route: RouteName | typeof ROUTE_CURRENT_PAGE = ROUTE_CURRENT_PAGE,
): URLConfigEntry<Key> => ({ name, config: { route, desc, url } });

/** The path records of tables by their keys, for the feature's requests. */
export const urlsOf = <Key extends string>(...tables: (readonly URLConfigEntry<Key>[])[]) =>
  Object.fromEntries(tables.flat().map(({ name, config }) => [name, config])) as Record<
    Key,
    URLInfo
  >;
