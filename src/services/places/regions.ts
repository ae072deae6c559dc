import { Failure } from '../failure';
import type { LinkedItem } from '../values/pickerData';
import { globalValueConfig } from '../login/globalValueConfig';
import { deviceStorage } from '../login/deviceStorage';
import { http } from '../request/http';
import type { Id } from '../request/sent';

/** A node of the region file: a province, its cities, their districts. */
export interface Region {
  id: Id;
  name: string;
  children?: Region[] | null;
}

export type RegionLevel = 1 | 2 | 3;

let regions: Region[] | undefined;
let loading: Promise<Region[]> | undefined;

/** All below it included. Some cities have no districts. */
const isRegion = (region?: Region | null): boolean =>
  !!region?.name && (!region.children || areRegions(region.children));

const areRegions = (list: unknown): list is Region[] => Array.isArray(list) && list.every(isRegion);

/** An entry in which no city lists districts stems from another chooser and counts as missing. */
const isRegionTree = (tree: unknown): tree is Region[] =>
  areRegions(tree) && tree.some(({ children }) => children?.some((city) => !!city.children));

const keyName = () => globalValueConfig.userCacheKey.AddressChooser;

async function storedRegions(): Promise<Region[] | undefined> {
  try {
    const tree = JSON.parse((await deviceStorage.get(keyName())) ?? 'null');
    return isRegionTree(tree) ? tree : undefined;
  } catch {
    return undefined;
  }
}

async function findRegions(): Promise<Region[]> {
  const stored = await storedRegions();
  if (stored) return stored;
  let fetched: unknown;
  try {
    fetched = await http(`${globalValueConfig.apiHost}/core/region/region.js`, {}, 'GET');
  } catch {
    throw new Failure('读取地址数据失败');
  }
  if (!isRegionTree(fetched)) throw new Failure('解析地址数据失败');
  deviceStorage.set(keyName(), JSON.stringify(fetched)).catch(() => {});
  return fetched;
}

/**
 * The country's regions: from memory, else from the device, else from the back
 * end. Who asks during a load shares it. Rejects with a text that can be shown.
 */
export async function loadRegions(): Promise<Region[]> {
  if (regions) return regions;
  loading ??= findRegions().finally(() => {
    loading = undefined;
  });
  regions = await loading;
  return regions;
}

/** Columns for the wheels, down to provinces (1), cities (2) or districts (3). */
export function regionColumns(tree: Region[], level: RegionLevel): (LinkedItem | string)[] {
  return tree.map(({ name, children }) =>
    level === 1 ? name : { [name]: regionColumns(children ?? [], (level - 1) as RegionLevel) },
  );
}

/** The tree down to a level: what lies below is left out. */
export function cutRegions(tree: Region[], level: RegionLevel): Region[] {
  return tree.map(({ id, name, children }) => ({
    id,
    name,
    ...(children && {
      children: level === 1 ? [] : cutRegions(children, (level - 1) as RegionLevel),
    }),
  }));
}

export interface RegionShapes {
  /** For the wheels. */
  columns: (LinkedItem | string)[];
  /** For the nodes of the names chosen there. */
  tree: Region[];
}

const shapes: Partial<Record<RegionLevel, RegionShapes>> = {};

/** The regions of memory as a chooser needs them, converted once for all choosers of a level. */
export function heldShapes(level: RegionLevel): RegionShapes | undefined {
  if (!regions) return undefined;
  if (!shapes[level]) {
    const tree = cutRegions(regions, level);
    shapes[level] = { tree, columns: regionColumns(tree, 3) };
  }
  return shapes[level];
}

/** The nodes of the chosen names, province first. A name without a match is skipped. */
export function regionChain(tree: Region[], names: string[]): Region[] {
  const chain: Region[] = [];
  let level = tree;
  for (const name of names) {
    const node = level.find((region) => region.name === name);
    if (node) {
      chain.push(node);
      level = node.children ?? [];
    } else if (chain.length === 0) {
      break;
    }
  }
  return chain;
}
