import {
  ROUTE_CURRENT_PAGE,
  type RouteName,
  type URLConfigEntry,
  type URLInfo,
} from './routeGroup';

/** A row of a URL table: an API key, its path, and what the request log says of it. */
export const urlRow = <Key extends string>(
  name: Key,
  url: string,
  desc: string,
  route: RouteName | typeof ROUTE_CURRENT_PAGE = ROUTE_CURRENT_PAGE,
): URLConfigEntry<Key> => ({ name, config: { route, desc, url } });

type Table<Key extends string> = readonly URLConfigEntry<Key>[];

/** The path records of tables by their keys, for the feature's requests. */
export const urlsOf = <Key extends string>(...tables: Table<Key>[]) =>
  Object.fromEntries(tables.flat().map(({ name, config }) => [name, config])) as Record<
    Key,
    URLInfo
  >;

/** The keys of a table, each under its own name. */
export const keysOf = <Key extends string>(table: Table<Key>) =>
  Object.fromEntries(table.map(({ name }) => [name, name])) as { [K in Key]: K };
