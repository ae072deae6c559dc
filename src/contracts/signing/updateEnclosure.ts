import { confirm } from '../../services/confirm';
import type { Failure } from '../../services/failure';
import type { Id } from '../../services/request/sent';
import { ofLogin } from '../../services/session';
import { updateContractPhotos } from '../api';

interface Enclosure {
  id: Id;
  /** Addresses in their order. */
  list: string[];
  /** Those that stood there before the user's change. */
  former?: string[];
  callback: () => void;
}

/** The user's photos of a contract, and what he has changed in them that was not stored yet. */
interface Wanted {
  list: string[];
  added: string[];
  removed: string[];
  hasFailed?: boolean;
}

/** What was to be stored last of each contract: it holds the photos of all changes before it. */
const newest = ofLogin(() => new Map<string, Wanted>());

/** Whether the photos of a contract, as the user left them, are not known to be stored. */
export const isUnstored = (id: Id): boolean => !!newest().get(String(id))?.hasFailed;

const without = (list: string[], others: string[]) => list.filter((each) => !others.includes(each));

/** Colleagues add and remove photos as well. */
const mergedWith = (stored: string[], { list, added, removed }: Wanted) => [
  ...list.filter((each) => stored.includes(each) || added.includes(each)),
  ...without(stored, [...list, ...removed]),
];

/** Stores the photos of a paper contract in place of the former ones, or offers to try again. */
export function updateEnclosure({ id, list, former = [], callback }: Enclosure): void {
  const key = String(id);
  const pending = newest().get(key);
  const wanted: Wanted = {
    list,
    added: [...(pending?.added ?? []), ...without(list, former)],
    removed: [...(pending?.removed ?? []), ...without(former, list)],
  };
  newest().set(key, wanted);
  const isNewest = () => newest().get(key) === wanted;
  const store = () => {
    wanted.hasFailed = false;
    return updateContractPhotos(id, (stored) => mergedWith(stored, wanted)).then(
      () => {
        if (isNewest()) newest().delete(key);
        callback();
      },
      ({ message, lostChange }: Failure) => {
        wanted.hasFailed = true;
        if (!isNewest()) return;
        confirm(`${message}\n合同照片${lostChange ? '可能' : ''}尚未保存`, '重新保存', () => {
          if (isNewest()) void store();
        });
      },
    );
  };
  void store();
}
